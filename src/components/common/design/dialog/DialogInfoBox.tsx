/*
 * Draws its children centred in a row; the outer `View` gives the full-width frame and padding,
 * the inner one the gap between items.
 */
import type { ReactNode } from "react";
import { View } from "@/components/common/design/View";

/** A bordered strip for a dialog's content. */
export function DialogInfoBox({ children }: { children?: ReactNode }) {
  return (
    <View
      width="size-full"
      p="spacing-2.5"
      rounded="rounded-sm"
      border={0.5}
      borderColor="border"
      bg="primaryForeground"
    >
      <View row items="center" justify="center" gap="spacing-1">
        {children}
      </View>
    </View>
  );
}
