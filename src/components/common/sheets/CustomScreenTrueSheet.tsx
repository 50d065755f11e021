import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { createSheetProvider } from "./createSheetProvider";
import { SheetContent } from "./SheetContent";

/** A fraction of the window's height, or "auto" for the content's height. */
export type Detent = number | "auto";

export type TrueSheetDescription = {
  Component: ReactNode;
  trueSheetProps?: {
    detents?: Detent[];
    cornerRadius?: number;
    backgroundColor?: string;
    /** False hides the bar at the top. */
    grabber?: boolean;
    /** The content has a list of its own, which fills the sheet. */
    scrollable?: boolean;
    /** False: only the content closes the sheet. */
    dismissible?: boolean;
    onDidDismiss?: () => void;
    accessibilityLabel?: string;
  };
};

const styles = StyleSheet.create({
  grabber: { width: 96, height: 24, alignItems: "center", paddingTop: 8 },
  bar: { width: 36, height: 4, borderRadius: 2 },
});

function Grabber() {
  const { colors } = useColors();
  return (
    <View style={styles.grabber}>
      <View style={[styles.bar, { backgroundColor: colors.lineGray3 }]} />
    </View>
  );
}

const { Provider, useSheet } = createSheetProvider(
  ({ Component, trueSheetProps = {} }: TrueSheetDescription) => {
    const { detents = ["auto", 1], cornerRadius = 24, backgroundColor } = trueSheetProps;
    const hasOwnList = trueSheetProps.scrollable || !detents.includes("auto");
    return {
      content: <SheetContent hasOwnList={hasOwnList}>{Component}</SheetContent>,
      label: trueSheetProps.accessibilityLabel,
      snapPoints: detents.map((detent) => (detent === "auto" ? detent : (`${detent * 100}%` as const))),
      handle: trueSheetProps.grabber !== false && <Grabber />,
      hasFloatingHandle: true,
      style: [
        { borderTopLeftRadius: cornerRadius, borderTopRightRadius: cornerRadius },
        backgroundColor !== undefined && { backgroundColor },
      ],
      isDismissible: trueSheetProps.dismissible,
      onDismiss: trueSheetProps.onDidDismiss,
    };
  },
);

export const CustomScreenTrueSheet = { Provider };
export const useCustomScreenTrueSheet = useSheet;

/** The detents of a sheet whose content has this height in points. */
export function useDetents(height: number): Detent[] {
  const { height: window } = useWindowFrame();
  return [window > height ? height / window : "auto"];
}
