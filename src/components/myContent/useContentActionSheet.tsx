/*
 * Builds the action menu of a work and carries out what is chosen in it. listWorkActions decides
 * which entries appear, getMenuItem turns each into a title and a handler, and the handlers log
 * the press before they edit, delete or change the visibility. Changes are sent through the patch
 * callbacks passed in by the caller, whereas cancelling a submission calls the API here and then
 * refetches the list. Editing and publishing can be held back by a guard dialog or a consent
 * request.
 */
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { type ContentVisibility, VisibilityTypeName } from "@/features/content/records";
import { deleteOriginalSubmission } from "@/features/myContent/api";
import { VISIBILITY_FILTERS } from "@/features/myContent/filters";
import { needsFanficConsent } from "@/features/myContent/needsFanficConsent";
import type { TavioOriginalStatus } from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useContentDeletion } from "./ContentDeletionSheet";
import type { FanficConsentRequest } from "./FanficConsentSheet";
import { listWorkActions, type WorkAction } from "./listWorkActions";
import { useAdultContentGuard } from "./useAdultContentGuard";
import type { CharacterVisibilityChange, StoryVisibilityChange } from "./useVisibilityMutation";

/** Cancels an application to the originals programme after a confirmation. */
function useSubmissionCancellation(refetchMyContents: () => unknown) {
  const { handleErrorWithToast } = useApiErrorHandler();

  return function cancelSubmission({ sourceId, original }: MyContentItem) {
    // Shared by the press, the impression and the choice, so that the steps of one cancellation
    // can be matched in the events.
    const properties = { character_id: sourceId, is_for_funnel: false, service_detail: "my_character" };
    const logChoice = (button_type: string) =>
      Analytics.logEvent("click_tavio_original_cancel_confirm_modal_btn", { ...properties, button_type });

    Analytics.logEvent("click_tavio_original_cancel_btn", properties);
    const submissionId = original?.submissionId;
    // The press has been logged by now, but without a submission there is nothing to delete, so
    // neither the dialog nor its impression event follows.
    if (!submissionId) return;
    Analytics.logEvent("imp_tavio_original_cancel_confirm_modal", properties);
    void Dialog.show({
      title: "타비오 오리지널을 신청을\n취소하시겠어요?",
      description: "재신청은 가능하지만, 대기 순서가 초기화되어 심사가 늦어질 수 있어요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      async onPressPrimaryAction() {
        // Logged before the request, so the choice is recorded even when the deletion fails.
        logChoice("confirm");
        try {
          await deleteOriginalSubmission(submissionId);
          // Reached only after the deletion succeeded. It is not awaited, so the dialog need not
          // wait for the new list.
          void refetchMyContents();
        } catch (error) {
          // Not thrown again, so that the dialog closes.
          handleErrorWithToast(error);
        }
      },
      onPressSecondaryAction: () => logChoice("cancel"),
    });
  };
}

type Options = {
  /** For stories, despite its name. */
  patchCharacter: (change: StoryVisibilityChange) => void;
  /**
   * Used for characters alone; stories go through patchCharacter, which can also carry a consent.
   */
  patchCharacterVisibility: (change: CharacterVisibilityChange) => void;
  refetchMyContents: () => unknown;
  /**
   * Has to call the request's onConfirm with the consent, because the visibility of the story is
   * not changed before that.
   */
  requestFanficConsent: (request: FanficConsentRequest) => void;
};
/**
 * The index serves as an event property, while the status helps listWorkActions choose the
 * entries.
 */
type PressedItem = { content: MyContentItem; index: number; status: TavioOriginalStatus };
type MenuItem = { title: string; onPress: () => void };

/** The menu of a published work. */
export function useContentActionSheet({
  patchCharacter,
  patchCharacterVisibility,
  refetchMyContents,
  requestFanficConsent,
}: Options) {
  const navigation = useRootNavigation();
  const screenName = useRootRoute().name;
  const showActionSheet = useActionSheet();
  const { passAdultContentGuard } = useAdultContentGuard();
  const askToDelete = useContentDeletion();
  const cancelSubmission = useSubmissionCancellation(refetchMyContents);

  // Returns the logged properties as well, so that the deletion flow can reuse them for its own
  // events.
  function logPress({ content, index }: PressedItem, btn_type: string) {
    const properties = {
      btn_type,
      character_id: content.sourceId,
      character_name: content.name,
      feature_name: "my_character",
      index,
      screen_name: screenName,
      service_detail: "my_character",
      visibility: content.visibility,
    };
    Analytics.logEvent("click_my_character_page_edit_btn", properties);
    return properties;
  }

  async function edit(item: PressedItem) {
    logPress(item, "edit");
    const { content } = item;
    // Checked before the age guard: a protected original can't be edited even by a verified
    // author, so sending them to the settings would be of no use. Both conditions are needed, so
    // an original whose editing is not blocked goes on to the guard.
    if (content.original?.isOriginal && content.original.isEditBlocked) {
      await Dialog.show({
        title: "수정 제한 안내",
        description: "타비오 오리지널 작품 보호를 위해 수정 기능이 제한되었어요.",
        primaryActionLabel: "확인",
      });
    } else if (passAdultContentGuard(content)) {
      const { sourceId, type: target } = content;
      navigation.navigate("CharacterBuilderScreen", { config: { sourceId, target, type: "edit" } });
    }
  }

  // Characters and stories take different routes. A character is patched at once; a story may
  // first need a fan fiction consent. A work of some other type is logged but not changed.
  function changeVisibility(item: PressedItem, visibility: ContentVisibility) {
    logPress(item, VisibilityTypeName[visibility]);
    const { content, index } = item;
    const { sourceId, type } = content;
    // The visibility appears twice on purpose: as the value to send, and as type, which becomes
    // the btn_type of the later result events.
    const change = { visibility, type: visibility, characterName: content.name, index };
    if (type === CONTENT_CATEGORY.CHARACTER) patchCharacterVisibility({ ...change, characterId: sourceId });
    if (type !== CONTENT_CATEGORY.STORY) return;
    const sourceSeriesId = content.fanfic?.sourceSeriesId;
    // The series id is needed to build the consent request, so the check also narrows it from an
    // optional value to a definite one.
    if (needsFanficConsent(content, visibility) && sourceSeriesId) {
      requestFanficConsent({
        storyId: sourceId,
        sourceSeriesId,
        // Runs once the consent is given, and sends consent and visibility together in one patch.
        // If it is never called, the story keeps its visibility.
        onConfirm: (fanfic) => patchCharacter({ ...change, storyId: sourceId, fanfic }),
      });
    } else patchCharacter({ ...change, storyId: sourceId });
  }

  const getMenuItem = (item: PressedItem, action: WorkAction): MenuItem => {
    switch (action) {
      case "cancelSubmission":
        return { title: "심사 취소", onPress: () => cancelSubmission(item.content) };
      case "edit":
        return { title: "수정", onPress: () => void edit(item) };
      case "delete":
        // logPress is evaluated as an argument, so the press is recorded before the deletion is
        // asked about.
        return { title: "삭제", onPress: () => askToDelete(item.content, logPress(item, "delete")) };
      // What is left after the named cases is a visibility, used both to find its name and as the
      // new value. Each visibility that listWorkActions can return therefore needs an entry in
      // VISIBILITY_FILTERS, or the title would lack its name.
      default: {
        const name = VISIBILITY_FILTERS.find(({ value }) => value === action)?.name;
        return { title: `${name}로 변경`, onPress: () => changeVisibility(item, action) };
      }
    }
  };

  return {
    handlePressContentMoreButton(item: PressedItem) {
      // Computed anew each time the menu is opened, so the entries fit the work as it was when
      // pressed. The impression event below is likewise logged per opening, and only if cancelling
      // is on offer.
      const actions = listWorkActions(item.content, item.status);
      if (actions.includes("cancelSubmission")) {
        Analytics.logEvent("imp_tavio_original_cancel_btn", {
          character_id: item.content.sourceId,
          is_for_funnel: false,
          service_detail: "my_character",
        });
      }
      showActionSheet({
        actions: actions.map((action) => <ActionSheetItem key={action} {...getMenuItem(item, action)} />),
      });
    },
  };
}
