/*
 * A text button whose background and text colours change together when it is selected. `disabled`
 * is passed twice: to accessibilityState for assistive technology, and to the Pressable itself.
 * Leaving out `selected` gives the secondary look.
 */
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = { label: string; onPress: () => void; disabled?: boolean; selected?: boolean };

export function TextButton({ label, onPress, disabled, selected }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled, selected }}
      ph={16}
      pv={10}
      rounded="rounded-md"
      bg={selected ? "primary" : "secondary"}
      items="center"
      pressedEffect
      disabled={disabled}
      onPress={onPress}
    >
      <Typo size="sm" weight="medium" fontColor={selected ? "primaryForeground" : "primary"}>
        {label}
      </Typo>
    </Pressable>
  );
}
