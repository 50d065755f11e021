/*
 * Gathers what the user can do with a character: like, dislike, share, block, report, edit and
 * switch comments. Queries supply the character and the recent chat, and the handlers are built
 * anew on each render from these values. `onPressActions` opens a menu with all of them, while the
 * like handler is also returned alone for the page. Most handlers pass through `gateAction`, which
 * takes the action itself and a callback that logs the attempt.
 */
import { useNativeShare } from "@/components/common/hooks/useNativeShare";
import { Dialog } from "@/components/common/popups/Dialog";
import { useWorkMenu } from "@/components/content/useWorkMenu";
import { useGetCharacterChatByCharacterId } from "@/features/characterChat/queries";
import { useGetCharacter, useGetCharacterShareUrl } from "@/features/content/characterQueries";
import { useGateAction } from "@/features/session/useGateAction";
import { usePatchCharacterCommentBlock } from "@/features/userActions/commentBlock";
import {
  useDeleteCharacterUserActions,
  useMutateCharacterUserActions,
} from "@/features/userActions/userActions";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Page = { characterId: string; screenName: string };

/** Loads a character with the user's recent chat, and returns the actions of its page. */
export function useCharacterUserActions({ characterId, screenName }: Page) {
  // Errors of this query are thrown during rendering, so the caller needs an error boundary above
  // it.
  const { character } = useGetCharacter({ characterId, throwOnError: true });
  const { recentChat, isLookingUp } = useGetCharacterChatByCharacterId(characterId);
  const currentUserId = useCurrentUserStore(({ currentUser }) => currentUser?.zorliUid);
  // The first check matters while nobody is signed in and the character isn't loaded: both ids are
  // undefined then, and comparing them alone would make the user an owner.
  const isOwner = currentUserId !== undefined && character?.creator.zorliUid === currentUserId;
  const navigation = useRootNavigation();
  const showMenu = useWorkMenu();
  const { gateAction } = useGateAction();
  const getShareUrl = useGetCharacterShareUrl(characterId);
  const { share } = useNativeShare();
  // Both mutations take the same arguments. `post` sets a like, dislike or block, and `undo` takes
  // a like or dislike back.
  const post = useMutateCharacterUserActions();
  const undo = useDeleteCharacterUserActions();
  const commentBlock = usePatchCharacterCommentBlock(screenName);

  const common = {
    character_id: characterId,
    character_name: character?.name,
    creator_name: character?.creator.nickname,
    is_adult: false,
    is_owner: isOwner,
  };
  // Same facts as `common`, but with text in place of values that are undefined before the
  // character has loaded. The later keys override the spread ones.
  const attributes = {
    ...common,
    character_category: "",
    character_name: character?.name ?? "",
    creator_name: character?.creator.nickname ?? "",
  };
  const eventSource = {
    feature_name: "single_character",
    is_for_funnel: false,
    screen_name: screenName,
    service_detail: "home",
  };
  const logAction = (actionType: string) =>
    Analytics.logEvent("click_character_action_item", { ...common, ...eventSource, action_type: actionType });

  /** Likes or dislikes, or cancels it. Attempts of guests are logged, too. */
  const react = (action: "like" | "dislike", isCancel = false) =>
    gateAction(
      () => {
        // The mutation shows the error.
        void (isCancel ? undo : post).mutateAsync({ characterId, action }).catch(() => undefined);
      },
      {
        onAttempt() {
          // The event keeps its name when a reaction is cancelled, and a flag tells the
          // difference. Cancelling a like sends `click_single_character_like_btn` with `is_cancel`
          // true, while the action item is logged as "cancel_like".
          const event = `click_single_character_${action}_btn`;
          AirbridgeController.trackEvent(event, {}, { ...attributes, is_cancel: isCancel });
          logAction(isCancel ? `cancel_${action}` : action);
        },
      },
    );

  async function shareCharacter() {
    const url = await getShareUrl();
    // Without a link the share ends here, before anything is logged.
    if (!url) return;
    const shared = { ...attributes, chat_id: recentChat?._id ?? "" };
    AirbridgeController.trackEvent("click_single_character_link_share", {}, shared);
    logAction("share");
    await share(url);
  }

  async function block() {
    // Waiting here keeps the "done" event for requests that succeeded. A failure rejects `block`
    // itself, which is how the dialog learns of it, so it must not be caught here.
    await post.mutateAsync({ characterId, action: "block" });
    Analytics.logEvent("done_character_block", {
      ...common,
      blocked_user_id: character?.creator.zorliUid,
      blocked_user_nickname: character?.creator.nickname,
      feature_name: "single_character",
      service_detail: "home",
    });
  }
  const confirmBlock = () =>
    void Dialog.show({
      title: "캐릭터를 차단하시겠어요?",
      description: "차단한 캐릭터와 대화할 수 없으며,\n모든 대화 기록이 삭제됩니다",
      primaryActionLabel: "차단",
      secondaryActionLabel: "취소",
      // The dialog stays open until the request succeeds.
      onPressPrimaryAction: block,
    });

  // Does nothing until the character is loaded, since the report screen takes the whole record as
  // a parameter.
  const report = () => character && navigation.navigate("ReportCharacterChatScreen", { character });
  function edit() {
    const config = { sourceId: characterId, target: CONTENT_CATEGORY.CHARACTER, type: "edit" as const };
    navigation.navigate("CharacterBuilderScreen", { config });
  }
  // Returns the mutation's promise, so the menu can follow the outcome.
  const switchComments = (isCommentBlocked: boolean) =>
    commentBlock.mutateAsync({
      characterId,
      isCommentBlocked,
      characterName: character?.name ?? "",
      index: 0,
      type: "character",
    });

  function onPressActions() {
    Analytics.logEvent("click_character_action_btn", { ...common, ...eventSource });
    // The reactions are fixed when the menu opens: with `isLiked` true at that moment, the like
    // entry cancels the like. Sharing, editing and switching comments aren't wrapped in
    // `gateAction` here.
    showMenu({
      work: character,
      isOwner,
      titles: { edit: "수정하기", report: "신고하기", block: "차단하기" },
      onShare: () => void shareCharacter(),
      onLike: react("like", character?.isLiked),
      onDislike: react("dislike", character?.isDisliked),
      onEdit: edit,
      onReport: gateAction(report, { onAttempt: () => logAction("complain") }),
      onBlock: gateAction(confirmBlock, { onAttempt: () => logAction("block") }),
      onSwitchComments: switchComments,
    });
  }

  // `onPressLike` is made from the current `isLiked`, so once the character is updated the next
  // render returns a handler that does the opposite.
  return {
    character,
    isOwner,
    recentChat,
    isLookingUp,
    onPressActions,
    onPressLike: react("like", character?.isLiked),
  };
}
