/*
 * Connects the shared sheet body to the apply hook for character chats, passing the hook's
 * progress down and the target version up.
 */
import { useCharacterChatSnapshotApplyHandlers } from "@/features/contentUpdate/useCharacterChatSnapshotApplyHandlers";
import { UpdateInfoBottomSheetBody } from "./UpdateInfoBottomSheetBody";
import type { EpisodeChatUpdate } from "./UpdateInfoBottomSheetForEpisodeChat";

/** Offers a chat with a character the character's newest version. */
export function UpdateInfoBottomSheetForCharacterChat({
  chatId,
  characterId,
  onClose,
  ...shown
}: EpisodeChatUpdate & { onClose: () => void }) {
  const { apply, isApplying } = useCharacterChatSnapshotApplyHandlers({ chatId, characterId });
  const { toVersion } = shown.updateInfo;
  // onClose goes along with the apply call as onSuccessExtra, so the press itself leaves the sheet
  // open.
  return (
    <UpdateInfoBottomSheetBody
      {...shown}
      mode="apply"
      isApplying={isApplying}
      onApply={() => apply({ toVersion, onSuccessExtra: onClose })}
      onClose={onClose}
    />
  );
}
