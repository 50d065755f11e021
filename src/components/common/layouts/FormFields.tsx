import type { ComponentProps } from "react";
import { ScrollView, StyleSheet } from "react-native";

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingVertical: 20, gap: 28 } });

/** The fields of a form that fills a screen, under each other. */
export const FormFields = (props: ComponentProps<typeof ScrollView>) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.fields}
    {...props}
  />
);
