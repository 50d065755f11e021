/*
 * Draws one row of the genre list, with the name at one end and a grip icon at the other. It holds
 * no state and handles no touch itself: the parent passes isPressed, which lowers the opacity from
 * 1 to 0.7.
 */
import GripVertical from "lucide-react-native/icons/grip-vertical";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { tabName: string; isPressed: boolean };

/** A genre in its place. It looks lighter while it is being moved. */
export const HomeTabOrderDraggableListItem = ({ tabName, isPressed }: Props) => (
  <HStack
    alignItems="center"
    justifyContent="space-between"
    ph={16}
    height={48}
    mh={20}
    borderRadius={8}
    bgColor="accent"
    opacity={isPressed ? 0.7 : 1}
  >
    <Typo size="sm" weight="medium">
      {tabName}
    </Typo>
    <ThemedIcon width={20} color="lineGray2">
      <GripVertical />
    </ThemedIcon>
  </HStack>
);
