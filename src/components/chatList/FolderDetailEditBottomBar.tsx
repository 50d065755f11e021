/*
 * Offers moving and deleting for the picked chats, and disables both while none is picked.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";

type Props = {
  selectedCount: number;
  /**
   * Shows progress on the delete button and blocks moving, so chats under deletion cannot be sent
   * to a folder meanwhile.
   */
  isDeleting?: boolean;
  onPressMove: () => void;
  onPressDelete: () => void;
};

/** What can be done with the picked chats. */
export const FolderDetailEditBottomBar = ({
  selectedCount,
  isDeleting = false,
  onPressMove,
  onPressDelete,
}: Props) => {
  const isEmpty = selectedCount === 0;
  return (
    <HStack gap={8} ph={16} pv={8}>
      <Button
        label="이동"
        variant="secondary"
        flex={1}
        disabled={isEmpty || isDeleting}
        onPress={onPressMove}
      />
      <Button label="삭제" flex={1} disabled={isEmpty} loading={isDeleting} onPress={onPressDelete} />
    </HStack>
  );
};
