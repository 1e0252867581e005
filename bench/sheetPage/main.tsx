import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { ScrollView, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { activateAppVariant } from '../../src/core/edition';
import { UiLocaleProvider } from '../../src/i18n/uiLocale';
import { AppSheet } from '../../src/ui/AppSheet';
import { Button } from '../../src/ui/Button';
import { SheetKitSample } from '../../src/ui/gallery/SheetKitSample';
import { LayerHost } from '../../src/ui/layers/LayerHost';
import { Text } from '../../src/ui/Text';
import { ThemeProvider } from '../../src/ui/theme/ThemeProvider';

activateAppVariant('korean');

const WORDS = Array.from({ length: 200 }, (_, at) => `단어 ${at + 1}`);

/** How often the page below the sheet has been drawn. */
const drawn = { times: 0 };
Object.assign(globalThis, { drawn });

function Words() {
  useEffect(() => {
    drawn.times += 1;
  });
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {WORDS.map((word) => (
        <Text key={word} lang="kr" onPress={() => {}} style={{ fontSize: 16, fontWeight: '700' }}>
          {word}
        </Text>
      ))}
    </View>
  );
}

function SheetButton() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button label="open" onPress={() => setOpen(true)} />
      <AppSheet open={open} onClose={() => setOpen(false)} title="sheet">
        <SheetKitSample />
      </AppSheet>
    </>
  );
}

const root = document.getElementById('root');
if (root) {
  createRoot(root).render(
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <UiLocaleProvider>
          <ThemeProvider>
            <LayerHost>
              <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
                <SheetButton />
                <Words />
              </ScrollView>
            </LayerHost>
          </ThemeProvider>
        </UiLocaleProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>,
  );
}
