/*
 * Connects the shared sheet body to the apply hook for episode chats; the body reports a press,
 * and the hook reports progress back through isApplying.
 */
import { useEpisodeChatSnapshotApplyHandlers } from "@/features/contentUpdate/useEpisodeChatSnapshotApplyHandlers";
import { type ShownUpdate, UpdateInfoBottomSheetBody } from "./UpdateInfoBottomSheetBody";

/**
 * Also the prop type of the character chat's sheet, so a change here affects both.
 */
export type EpisodeChatUpdate = {
  chatId: string;
  characterId: string;
  updateInfo: ShownUpdate;
  eventParams: object;
};

/** Offers a story chat its story's newest version. */
export function UpdateInfoBottomSheetForEpisodeChat({
  chatId,
  characterId,
  updateInfo,
  eventParams,
  onClose,
}: EpisodeChatUpdate & { onClose: () => void }) {
  const { apply, isApplying } = useEpisodeChatSnapshotApplyHandlers({ chatId, characterId });
  // The press doesn't close the sheet; apply receives onClose as onSuccessExtra.
  return (
    <UpdateInfoBottomSheetBody
      mode="apply"
      updateInfo={updateInfo}
      eventParams={eventParams}
      isApplying={isApplying}
      onApply={() => apply({ toVersion: updateInfo.toVersion, onSuccessExtra: onClose })}
      onClose={onClose}
    />
  );
}
