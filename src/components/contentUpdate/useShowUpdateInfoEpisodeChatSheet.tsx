/*
 * Opens the update sheet for an episode chat, closing it through the same provider that shows it.
 */
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { buildSheetModalProps } from "./buildSheetModalProps";
import {
  type EpisodeChatUpdate,
  UpdateInfoBottomSheetForEpisodeChat,
} from "./UpdateInfoBottomSheetForEpisodeChat";

export function useShowUpdateInfoEpisodeChatSheet() {
  const { show, hide } = useVelvikBottomSheet();
  // Can be called from a press handler, since the hooks have already run during render.
  return (update: EpisodeChatUpdate) =>
    show({
      Component: <UpdateInfoBottomSheetForEpisodeChat {...update} onClose={hide} />,
      // What is being applied should not slip away.
      bottomSheetModalProps: buildSheetModalProps({ enablePanDownToClose: false }),
    });
}
