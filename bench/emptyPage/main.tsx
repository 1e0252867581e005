import { createRoot } from 'react-dom/client';
import { Text } from 'react-native-web';

const root = document.getElementById('root');
if (root) createRoot(root).render(<Text>안녕하세요.</Text>);
