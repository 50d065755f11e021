/*
 * Centres its children on both axes of one View and adds the insets as padding. Unequal insets
 * shift the centre: topInset 40 with bottomInset 0 moves it 20 down.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { layout } from "@/components/common/layouts/layout";

type Props = { children?: ReactNode; topInset?: number; bottomInset?: number };

const styles = StyleSheet.create({ box: { alignItems: "center", justifyContent: "center" } });

export function FullScreenLayout({ children, topInset = 0, bottomInset = 0 }: Props) {
  return (
    <View style={[layout.absoluteFill, styles.box, { paddingTop: topInset, paddingBottom: bottomInset }]}>
      {children}
    </View>
  );
}
