/*
 * Supplies what can be done with a draft: opening it in the builder, or showing a menu whose one
 * action leads to a deletion sheet. The sheet receives the delete request as a callback, together
 * with what follows on success and on failure. Stories and characters are addressed by different
 * ids, which two helpers at the top settle.
 */
import { useQueryClient } from "@tanstack/react-query";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ContentDeletionSheet } from "@/components/myContent/ContentDeletionSheet";
import { deleteMyTempCharacter, deleteMyTempStory } from "@/features/myContent/api";
import { myContentsQueryKeys } from "@/features/myContent/queries";
import type { BuilderConfig } from "@/features/myContent/records";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { type DraftListEntry, getDraftName } from "./getDraftName";

/**
 * A story is found by its own _id, while a character needs both its characterId and the _id of the
 * draft.
 */
const toBuilderConfig = ({ type, content }: DraftListEntry): BuilderConfig =>
  type === "story"
    ? { storyId: content._id, target: type, type: "create" }
    : { characterId: content.characterId, draftId: content._id, target: type, type: "create" };

/**
 * Here a character is addressed by characterId alone; passing its _id would name the draft record
 * instead.
 */
const deleteDraft = ({ type, content }: DraftListEntry) =>
  type === "story"
    ? deleteMyTempStory({ tempStoryId: content._id })
    : deleteMyTempCharacter({ characterId: content.characterId });

/** A draft is written on in the builder, or thrown away. */
export function useDraftActions() {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const screenName = useRootRoute().name;
  const showActionSheet = useActionSheet();
  const { show } = useCustomScreenTrueSheet();

  function askToDelete(entry: DraftListEntry, index: number) {
    const { content, type } = entry;
    // Sent as they are with the success event. The name is the raw one, so an unnamed draft is
    // logged without the placeholder that the sheet shows.
    const properties = {
      character_id: content._id,
      character_name: content.name,
      feature_name: "my_character",
      screen_name: screenName,
      service_detail: "my_character",
    };
    // Adds the details of the press; the click event and the error event share them, so both carry
    // the same index.
    const change = { ...properties, btn_type: "delete", index, visibility: "temp" };
    Analytics.logEvent("click_my_character_page_edit_btn", change);
    void show({
      Component: (
        <ContentDeletionSheet
          name={getDraftName(content, type)}
          deleteContent={() => deleteDraft(entry)}
          onSuccess={() => {
            // Both lists are marked stale whichever type was deleted, so mounted ones fetch again
            // and the draft disappears.
            const { getMyTempStories, getMyTempCharacters } = myContentsQueryKeys;
            for (const { queryKey } of [getMyTempStories, getMyTempCharacters])
              void queryClient.invalidateQueries({ queryKey });
            Analytics.logEvent("delete_my_character_done", properties);
          }}
          onError={(failure) => {
            // Only a NetworkError carries the userMessage that is logged; other failures leave no
            // event here.
            if (!(failure instanceof NetworkError)) return;
            const error_msg = failure.userMessage;
            Analytics.logEvent("expose_my_character_edit_error_modal", { ...change, error_msg });
          }}
        />
      ),
    });
  }

  return {
    openDraft: (entry: DraftListEntry) =>
      navigation.navigate("CharacterBuilderScreen", { config: toBuilderConfig(entry) }),
    // The index is only used for logging: the position in the list that the caller shows.
    showDraftMenu: (entry: DraftListEntry, index: number) =>
      showActionSheet({
        actions: [<ActionSheetItem key="delete" title="삭제" onPress={() => askToDelete(entry, index)} />],
      }),
  };
}
