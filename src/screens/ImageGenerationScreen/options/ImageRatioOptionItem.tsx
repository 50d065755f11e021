import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import type { ImageRatioOption } from "@/features/imageGeneration/constants";
import type { ImageRatio } from "@/features/imageGeneration/records";

type Props = {
  ratioOption: ImageRatioOption;
  isSelected: boolean;
  onPressRatioItem: (ratio: ImageRatio) => void;
};

const styles = StyleSheet.create({
  box: {
    width: 60,
    height: 71,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
  },
  place: { width: 28, height: 25, alignItems: "center", justifyContent: "center" },
  frame: { borderWidth: 1, borderRadius: 2 },
});

export function ImageRatioOptionItem({ ratioOption, isSelected, onPressRatioItem }: Props) {
  const { colors } = useColors();
  const { label, value, width, height } = ratioOption;
  const borderColor = colors[isSelected ? "yellow" : "lineGray3"];
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
      onPress={() => onPressRatioItem(value)}
      style={[styles.box, { borderColor }]}
    >
      <View style={styles.place}>
        <View style={[styles.frame, { width, height, borderColor }]} />
      </View>
      <Typo size="sm" leading="none" weight="medium" fontColor={isSelected ? "yellow" : "primary"}>
        {label}
      </Typo>
    </Pressable>
  );
}
