import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  reason: string;
  /** A way out, where there is one. */
  children?: ReactNode;
};

const styles = StyleSheet.create({
  strip: {
    minHeight: 120,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
});

/** Stands in place of a chat's input, and says why nothing can be written. */
export function BlockedInputView({ reason, children }: Props) {
  const { colors } = useColors();
  return (
    <View style={[styles.strip, { backgroundColor: colors.dimmed80 }]}>
      <Typo size="sm" weight="semibold" leading="paragraph" fontColor="whiteAllMode" textAlign="center">
        {reason}
      </Typo>
      {children}
    </View>
  );
}
