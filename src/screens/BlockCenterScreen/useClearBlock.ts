/*
 * Returns a press handler that confirms the removal of a block in a dialog. Nothing is logged or
 * sent unless the user presses the primary action.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { usePostBlockClear } from "@/features/blocks/blocks";
import type { BlockCategory, BlockedItem } from "@/features/blocks/records";
import { Analytics } from "@/services/analytics/Analytics";

/**
 * Typed by category, so leaving one out is a compile error.
 */
const DESCRIPTIONS: Record<BlockCategory, string> = {
  story: "차단을 해제하면 다시 스토리를\n플레이할 수 있어요",
  character: "차단을 해제하면 다시 캐릭터와\n대화할 수 있어요",
  profile: "차단을 해제하면 제작자가 만든 작품을\n다시 플레이할 수 있어요.\n숨겨진 댓글도 다시 노출돼요.",
  tag: "차단을 해제하면 해시태그가 포함된 작품에서\n다시 플레이할 수 있어요",
};

/** Asks, then lifts a block. */
export function useClearBlock(type: BlockCategory) {
  const { mutate: clearBlock } = usePostBlockClear();
  return function onPressClearBlock({ blockId, name }: BlockedItem) {
    void Dialog.show({
      title: "차단을 해제하시겠어요?",
      description: DESCRIPTIONS[type],
      primaryActionLabel: "차단 해제",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        Analytics.logEvent("click_blockcenter_unblock_btn", {
          content: name,
          feature_name: "",
          service_detail: "my_character",
          type,
        });
        // A tag is sent by name, other blocks by id: id "b1" with name "cat" gives ["cat"] for a
        // tag and ["b1"] for a character.
        clearBlock({ blockIds: [type === "tag" ? name : blockId], type });
      },
    });
  };
}
