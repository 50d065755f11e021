import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  isSaving: boolean;
  /** Where the notice has room beside the text: nothing may move when it goes. */
  place: ViewStyle;
  children: ReactNode;
};

const styles = StyleSheet.create({ saving: { opacity: 0.6 }, notice: { position: "absolute" } });

/** Around a message whose new text may not be saved yet. */
export const SavingFrame = ({ isSaving, place, children }: Props) => (
  <View style={isSaving && styles.saving}>
    {children}
    {isSaving && (
      <View role="status" style={[styles.notice, place]}>
        <Typo size="xs" fontColor="mutedForeground">
          저장하는 중이에요
        </Typo>
      </View>
    )}
  </View>
);
