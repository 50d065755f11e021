/*
 * Combines the story query, the chat lookup and the mutations of a story page into a few press
 * handlers. Reactions, reports and blocking pass through gateAction, with their click events in
 * onAttempt, while sharing, editing and the comment switch are called directly. Handlers read the
 * character of the render that created them, so event properties need fallbacks for the time
 * before it is loaded. The menu and the page's like buttons are built by the same react function.
 */
import { useNativeShare } from "@/components/common/hooks/useNativeShare";
import { Dialog } from "@/components/common/popups/Dialog";
import { useWorkMenu } from "@/components/content/useWorkMenu";
import { getIsOwner, joinCategories } from "@/features/cards/cardEvents";
import { useGetStory, useGetStoryShareLink } from "@/features/content/storyQueries";
import { useGateAction } from "@/features/session/useGateAction";
import { useGetChatByStoryId } from "@/features/storyChat/queries";
import { usePatchStoryCommentBlock } from "@/features/userActions/commentBlock";
import type { UserAction } from "@/features/userActions/records";
import { useDeleteStoryUserActions, useMutateStoryUserActions } from "@/features/userActions/userActions";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const EVENT_PROPERTIES = { feature_name: "character", is_for_funnel: false, service_detail: "home" };

/** Loads a story with the user's recent chat, and returns the actions of its page. */
export function useStoryUserActions(characterId: string) {
  const { character } = useGetStory({ storyId: characterId, throwOnError: true });
  const { recentChat, isLookingUp } = useGetChatByStoryId(characterId);
  const navigation = useRootNavigation();
  const showMenu = useWorkMenu();
  const { gateAction } = useGateAction();
  const getShareLink = useGetStoryShareLink(characterId);
  const { share } = useNativeShare();
  const post = useMutateStoryUserActions();
  const undo = useDeleteStoryUserActions();
  const commentBlock = usePatchStoryCommentBlock();

  // Properties for Analytics. Unknown fields stay undefined here, and is_owner is false until the
  // story is there, because getIsOwner needs a story to look at.
  const getBase = () => ({
    character_category: character ? joinCategories(character) : "",
    character_genre: character?.genre?.name,
    character_id: characterId,
    character_name: character?.name,
    character_target: character?.target?.name,
    creator_name: character?.creator.nickname,
    is_adult: character?.isAdult,
    is_owner: character !== undefined && getIsOwner(character),
  });
  // The smaller set for Airbridge, without genre and target. A missing name, nickname or adult
  // flag becomes an empty string or false instead of undefined.
  const getAttributes = () => ({
    character_category: character ? joinCategories(character) : "",
    character_id: characterId,
    character_name: character?.name ?? "",
    creator_name: character?.creator.nickname ?? "",
    is_adult: character?.isAdult ?? false,
    is_owner: character !== undefined && getIsOwner(character),
  });
  const logAction = (actionType: string) =>
    Analytics.logEvent("click_character_action_item", {
      ...getBase(),
      ...EVENT_PROPERTIES,
      action_type: actionType,
    });

  /** Likes or dislikes, or cancels it. Attempts of guests are logged, too. */
  const react = (action: "like" | "dislike", isCancel: boolean) =>
    gateAction(
      () => {
        // The mutation shows the error.
        void (isCancel ? undo : post).mutateAsync({ storyId: characterId, action }).catch(() => undefined);
      },
      {
        // The two services tell a cancel apart differently. For react("dislike", true), Airbridge
        // gets "click_character_dislike_btn" with is_cancel true, and Analytics gets the action
        // type "cancel_dislike".
        onAttempt() {
          const attributes = { ...getAttributes(), is_cancel: isCancel };
          AirbridgeController.trackEvent(`click_character_${action}_btn`, {}, attributes);
          logAction(isCancel ? `cancel_${action}` : action);
        },
      },
    );

  // Waits for the link first: without one, nothing is logged or shared. The events go out before
  // share is called, so they count attempts to share and not completed shares.
  async function shareStory() {
    const url = await getShareLink();
    if (!url) return;
    const attributes = { ...getAttributes(), chat_id: recentChat?._id ?? "" };
    AirbridgeController.trackEvent("click_character_link_share", {}, attributes);
    logAction("share");
    await share(url);
  }

  // Returns the promise of the mutation without catching, so a failure reaches the menu that
  // called it, unlike in react.
  const switchComments = (isCommentBlocked: boolean) =>
    commentBlock.mutateAsync({
      storyId: characterId,
      isCommentBlocked,
      characterName: character?.name ?? "",
      index: 0,
      type: "character",
    });

  // The event follows the awaited request, so a failed block logs nothing and its rejection passes
  // to the dialog that called this.
  async function block() {
    await post.mutateAsync({ storyId: characterId, action: "block" satisfies UserAction });
    Analytics.logEvent("done_character_block", {
      ...getBase(),
      blocked_user_id: character?.creator.zorliUid,
      blocked_user_nickname: character?.creator.nickname,
      feature_name: "character",
      service_detail: "home",
    });
  }
  const confirmBlock = () =>
    void Dialog.show({
      title: "스토리를 차단하시겠어요?",
      description: "차단한 스토리를 플레이할 수 없으며,\n모든 플레이 기록이 삭제됩니다",
      primaryActionLabel: "차단",
      secondaryActionLabel: "취소",
      // The dialog stays open until the request succeeds.
      onPressPrimaryAction: block,
    });

  // Does nothing until the story is loaded, although the builder receives only its id.
  function edit() {
    const config = { sourceId: characterId, target: CONTENT_CATEGORY.STORY, type: "edit" as const };
    if (character) navigation.navigate("CharacterBuilderScreen", { config });
  }
  // The chat report screen takes the whole story object, so there is no navigation before it is
  // loaded.
  const report = () => character && navigation.navigate("ReportEpisodeChatScreen", { character });

  // The click is logged even while the story is loading. In that case the menu receives an
  // undefined work and isOwner false.
  function onPressActions() {
    Analytics.logEvent("click_character_action_btn", { ...getBase(), ...EVENT_PROPERTIES });
    showMenu({
      work: character,
      isOwner: character !== undefined && getIsOwner(character),
      hasCommentSwitch: !character?.original?.isOriginal,
      titles: { edit: "스토리 수정", report: "스토리 신고", block: "스토리 차단" },
      // react returns a handler, so the direction is fixed when the menu opens: with isLiked true,
      // the like entry runs the undo mutation, otherwise it posts a like. A story that isn't
      // loaded counts as neither liked nor disliked.
      onShare: () => void shareStory(),
      onLike: react("like", character?.isLiked ?? false),
      onDislike: react("dislike", character?.isDisliked ?? false),
      onEdit: edit,
      onReport: gateAction(report, { onAttempt: () => logAction("complain") }),
      onBlock: gateAction(confirmBlock, { onAttempt: () => logAction("block") }),
      onSwitchComments: switchComments,
    });
  }

  // The page gets separate handlers for liking and cancelling, so it has to pick the one that fits
  // the current state itself.
  return {
    character,
    onPressActions,
    onPressLike: react("like", false),
    onPressCancelLike: react("like", true),
    recentChat,
    isLookingUp,
  };
}
