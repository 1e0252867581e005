import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** The fields of a form in a sheet. Buttons among them answer the first tap, though the keyboard is open. */
export function AppSheetFields({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.fields}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingVertical: 4, gap: 12 } });
