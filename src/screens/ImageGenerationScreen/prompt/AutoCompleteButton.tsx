import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { layout } from "@/components/common/layouts/layout";
import type { ImageGenerationType } from "@/features/imageGeneration/records";

type Props = {
  type: "collapsed" | "expanded";
  isPending: boolean;
  onPress: () => void;
  tabType: ImageGenerationType;
};

const LABEL = "프롬프트 헬퍼";

const styles = StyleSheet.create({
  absent: { width: 2 },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderRadius: 100,
    overflow: "hidden",
  },
  collapsed: { width: 28, height: 28 },
  expanded: { borderWidth: 1, paddingVertical: 8, paddingHorizontal: 12 },
  veil: { opacity: 0.1, pointerEvents: "none" },
});

/** Improves the description of a new picture, or makes one up. */
export function AutoCompleteButton({ type, isPending, onPress, tabType }: Props) {
  const { colors } = useColors();
  const [isPressed, setPressed] = useState(false);
  if (tabType === "variation") return <View style={styles.absent} />;
  const isExpanded = type === "expanded";
  return (
    <Pressable
      role="button"
      aria-label={LABEL}
      aria-busy={isPending}
      disabled={isPending}
      hitSlop={6}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      onPress={onPress}
      style={[
        styles.button,
        isExpanded
          ? [styles.expanded, { borderColor: colors.border }]
          : [styles.collapsed, { backgroundColor: colors.accent }],
      ]}
    >
      <ThemedIcon color={isExpanded ? "lineGray2" : "lineGray1"} width={14}>
        <WandSparkles />
      </ThemedIcon>
      {isExpanded && (
        <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
          {isPending ? "진행중" : LABEL}
        </Typo>
      )}
      {(isPressed || isPending) && (
        <View style={[layout.absoluteFill, styles.veil, { backgroundColor: colors.hover }]} />
      )}
    </Pressable>
  );
}
