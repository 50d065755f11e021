/*
 * Lays out one blocked entry as a row of picture, name and unblock button. The row changes nothing
 * itself: a press passes the whole item to `onPressClearBlock`. Tag names get one line and other
 * names two, and longer ones are cut.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { BlockCategory, BlockedItem } from "@/features/blocks/records";
import { BlockedPicture } from "./BlockedPicture";

type Props = { type: BlockCategory; item: BlockedItem; onPressClearBlock: (item: BlockedItem) => void };

export const BlockListItem = ({ type, item, onPressClearBlock }: Props) => (
  <HStack ph={20} pv={8} gap={12} alignItems="center">
    <BlockedPicture type={type} item={item} />
    <Typo
      weight="medium"
      fontColor="primary"
      leading="paragraph"
      numberOfLines={type === "tag" ? 1 : 2}
      style={{ flex: 1 }}
    >
      {item.name}
    </Typo>
    <Button size="small" variant="secondary" label="차단 해제" onPress={() => onPressClearBlock(item)} />
  </HStack>
);
