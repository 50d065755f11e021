/*
 * Shows one tag of a section header as a link that passes its name to the handler; without a
 * handler a press does nothing.
 */
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = { name: string; onPressTag?: (name: string) => void };

export const HeaderTagItem = ({ name, onPressTag }: Props) => (
  <Pressable role="link" pressedEffect hitSlop={{ top: 8, bottom: 8 }} onPress={() => onPressTag?.(name)}>
    <Typo size="lg" weight="semibold" fontColor="brand" numberOfLines={1}>
      {name}
    </Typo>
  </Pressable>
);
