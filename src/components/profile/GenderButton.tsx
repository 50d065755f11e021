/*
 * Draws one option of a radio choice as a bordered button. It keeps no state: the parent says
 * whether it is chosen, and that one flag sets the checked state for screen readers, the border
 * and the text colour together, so the three can't disagree. Buttons placed in one row share its
 * width equally through flex.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = { label: string; isChosen: boolean; disabled: boolean; onPress: () => void };

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 8,
  },
});

export function GenderButton({ label, isChosen, disabled, onPress }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      role="radio"
      aria-label={label}
      aria-checked={isChosen}
      disabled={disabled}
      style={[styles.button, { borderColor: isChosen ? colors.brand : colors.lineGray3 }]}
      onPress={onPress}
    >
      <Typo weight="medium" fontColor={isChosen ? "brandStroke" : "lineGray1"}>
        {label}
      </Typo>
    </Pressable>
  );
}
