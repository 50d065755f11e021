/*
 * Wraps the tabs on the web so that Space activates the tab that has the focus.
 */
import type { KeyboardEvent, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/**
 * `contents` gives the wrapper no box of its own, so the tabs are laid out as if it weren't there.
 */
const styles = StyleSheet.create({ unseen: { display: "contents" } });

/** The tabs handle Enter only; Space would scroll the page. */
const keys: object = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const tab = event.target as HTMLElement;
    if (event.key !== " " || tab.getAttribute("role") !== "tab") return;
    event.preventDefault();
    // Holding Space repeats the event: each one is kept from scrolling, but only the first clicks.
    if (!event.repeat) tab.click();
  },
};

export const TabKeys = ({ children }: { children: ReactNode }) => (
  <View style={styles.unseen} {...keys}>
    {children}
  </View>
);
