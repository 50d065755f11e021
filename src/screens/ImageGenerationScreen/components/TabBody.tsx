import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

type Props = { children: ReactNode; footer: ReactNode };

const styles = StyleSheet.create({
  tab: { flex: 1 },
  content: { flexGrow: 1, gap: 16, padding: 20 },
});

/** What a tab shows, above where somebody writes. */
export const TabBody = ({ children, footer }: Props) => (
  <View style={styles.tab}>
    <ScrollView
      style={styles.tab}
      contentContainerStyle={styles.content}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
    {footer}
  </View>
);
