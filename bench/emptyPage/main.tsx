import { useReducer } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native-web';

/** A word, and the least that answers a press or a key. */
function EmptyPage() {
  const [presses, press] = useReducer((count: number) => count + 1, 0);
  return (
    <>
      <button type="button" onClick={press}>
        <Text>안녕하세요.</Text>
      </button>
      <output aria-label={`${presses}`} />
      <input />
    </>
  );
}

const root = document.getElementById('root');
if (root) createRoot(root).render(<EmptyPage />);
