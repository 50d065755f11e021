/*
 * Copies the text of the dialog's first heading into its `aria-label`, and copies it again
 * whenever nodes inside the dialog are added or removed.
 */
import { type RefObject, useLayoutEffect } from "react";
import type { View } from "react-native";

const HEADING = ':is(h1, h2, h3, [role="heading"])';

/** Labels a dialog by its first heading, which can change later. */
export function useNameFromHeading(dialog: RefObject<View | null>, label?: string) {
  useLayoutEffect(() => {
    const root = dialog.current as unknown as HTMLElement | null;
    // A given `label` wins: the attribute is then left to the caller.
    if (!root || label) return;
    const name = () => root.setAttribute("aria-label", root.querySelector(HEADING)?.textContent || "안내");
    name();
    const observer = new MutationObserver(name);
    observer.observe(root, { childList: true, subtree: true });
    return () => observer.disconnect();
  }, [dialog, label]);
}
