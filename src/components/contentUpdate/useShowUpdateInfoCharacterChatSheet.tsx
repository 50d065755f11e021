/*
 * Opens the update sheet for a character chat, with the provider's hide bound as its onClose.
 */
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { buildSheetModalProps } from "./buildSheetModalProps";
import { UpdateInfoBottomSheetForCharacterChat } from "./UpdateInfoBottomSheetForCharacterChat";
import type { EpisodeChatUpdate } from "./UpdateInfoBottomSheetForEpisodeChat";

export function useShowUpdateInfoCharacterChatSheet() {
  const { show, hide } = useVelvikBottomSheet();
  // Callers give the ids, the update and the event parameters; the apply hook runs inside the
  // sheet, not here.
  return (update: EpisodeChatUpdate) =>
    show({
      Component: <UpdateInfoBottomSheetForCharacterChat {...update} onClose={hide} />,
      // What is being applied should not slip away.
      bottomSheetModalProps: buildSheetModalProps({ enablePanDownToClose: false }),
    });
}
