import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { IMAGE_COUNT_OPTION_ITEM_HEIGHT } from "@/features/imageGeneration/constants";

type Props = {
  imageCountOption: { label: string; value: number };
  isSelected: boolean;
  onPressImageCount: (count: number) => void;
};

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: IMAGE_COUNT_OPTION_ITEM_HEIGHT,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

const LOOKS = {
  on: { background: "yellowForeground", border: "yellow", text: "yellow" },
  off: { background: "accent", border: "lineGray3", text: "primary" },
} as const;

export function ImageCountOptionItem({ imageCountOption, isSelected, onPressImageCount }: Props) {
  const { colors } = useColors();
  const { label, value } = imageCountOption;
  const { background, border, text } = LOOKS[isSelected ? "on" : "off"];
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
      onPress={() => onPressImageCount(value)}
      style={[styles.box, { backgroundColor: colors[background], borderColor: colors[border] }]}
    >
      <Typo size="sm" leading="none" weight="medium" fontColor={text}>
        {label}
      </Typo>
    </Pressable>
  );
}
