/*
 * Draws one option as a radio row with an optional picture, a name, a text and a check mark when
 * selected. It keeps no selection itself: a press hands the id and name to the parent, which
 * decides what becomes of them and sends selected back.
 */
import Check from "lucide-react-native/icons/check";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import type { ARPGChoice } from "@/features/arpg/characterBuilder";
import type { ARPGOption } from "@/features/arpg/records/game";

export type OptionItemProps = {
  data: ARPGOption;
  selected: boolean;
  onPress: (choice: ARPGChoice) => void;
};

/**
 * text and isHidden are worked out by the caller, so the row needs no knowledge of broods or
 * classes.
 */
type Props = OptionItemProps & { text?: string; isHidden: boolean; hasPicture?: boolean };

const PICTURE = { width: 56, height: 56, borderRadius: 8 };

/**
 * isHidden only greys the two texts; a press is still passed on.
 */
export const OptionRow = ({ data, selected, onPress, text, isHidden, hasPicture }: Props) => (
  <HStack.Pressable
    role="radio"
    aria-checked={selected}
    alignItems="center"
    gap={12}
    ph={20}
    pv={10}
    onPress={() => onPress({ id: data._id, name: data.name })}
  >
    {hasPicture && <Image uri={data.thumbnail} {...PICTURE} />}
    <VStack flex={1} gap={4}>
      <Typo size="sm" weight="semibold" fontColor={isHidden ? "lineGray3" : "primary"}>
        {data.name}
      </Typo>
      <Typo size="xs" leading="paragraph" weight="medium" fontColor={isHidden ? "lineGray3" : "lineGray2"}>
        {text}
      </Typo>
    </VStack>
    {selected && <ThemedIcon icon={Check} size={20} color="brandStroke" />}
  </HStack.Pressable>
);
