/*
 * Provides the share menu for endings, in one form for collected endings and one for the chat.
 * Both public hooks build on the same two helpers: `useEndingShareActionSheet` shows the items and
 * reports what was chosen, and `useSaveEndingImage` captures a card and writes it out. Each
 * opening of the menu reports either the item pressed or a cancel, which the chat hook relies on
 * to know when the menu is closed.
 */
import { type RefObject, useRef, useState } from "react";
import { useCopyClipboard } from "@/components/common/hooks/useNativeShare";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useToast } from "@/components/common/popups/useToast";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import { getStoryProperties } from "@/components/endings/endingEvents";
import { getCustomEndingCardPrice } from "@/features/collectedEndings/customCards";
import type { CustomEndingCardCostInfo, Epilogue } from "@/features/collectedEndings/records";
import type { Story } from "@/features/content/records";
import type { UserProfile } from "@/features/userProfile/records";
import { cutBetweenCharacters, sanitizeFileName } from "@/lib/text";
import { saveImage } from "@/platform/cardImage/saveImage";
import { Analytics } from "@/services/analytics/Analytics";

/** Some systems refuse longer file names. */
const MAX_NAME_LENGTH = 80;

type SaveEndingImageOptions = { card: EndingCardHandle | null; storyName?: string; title?: string };

/** Saves the front of a card as an image. */
function useSaveEndingImage() {
  const toast = useToast();
  // A ref takes effect at once, so a second press is stopped even before the next render.
  const isSaving = useRef(false);
  return async function save({ card, storyName, title }: SaveEndingImageOptions) {
    if (isSaving.current) return;
    isSaving.current = true;
    try {
      // A missing card or an empty capture ends the save without a message. The `finally` block
      // still runs, so later saves aren't blocked.
      const base64 = await card?.captureAsImage();
      if (!base64) return;
      const name = `${sanitizeFileName(storyName)}_${sanitizeFileName(title)}`;
      // The name is cut before `.png` is added, so a long story name or title can't cost the file
      // its extension.
      const result = await saveImage({
        name: `${cutBetweenCharacters(name, MAX_NAME_LENGTH)}.png`,
        base64,
      });
      // Other results show no message here; only a failure that throws reaches the one below.
      if (result === "downloaded") toast({ title: "이미지가 Downloads에 저장되었어요" });
    } catch {
      toast({ title: "이미지를 저장하지 못했어요" });
    } finally {
      isSaving.current = false;
    }
  };
}

/**
 * `cancel` has no item of its own: it is reported when the menu closes without a choice.
 */
export type EndingShareAction = "copy_epilogue" | "save_image" | "share_comment" | "cancel";

type ActionSheetOptions = {
  content?: string;
  hideCopyEpilogue?: boolean;
  hideShareComment?: boolean;
  onShareImage: () => unknown;
  onShareComment?: () => void;
  onAction: (type: EndingShareAction) => void;
};

/** The menu for sharing an ending. */
function useEndingShareActionSheet({
  content,
  hideCopyEpilogue = false,
  hideShareComment = false,
  onShareImage,
  onShareComment,
  onAction,
}: ActionSheetOptions) {
  const showActionSheet = useActionSheet();
  const copy = useCopyClipboard();
  return function show() {
    // Declared inside `show`, so each opening starts afresh and an earlier choice can't hide a
    // later cancel.
    let hasAction = false;
    // On a press the choice is noted first, then reported, then carried out. Reporting therefore
    // doesn't wait for a save or depend on its success.
    const createItem = (title: string, type: EndingShareAction, run: () => unknown) => (
      <ActionSheetItem
        key={type}
        title={title}
        onPress={() => {
          hasAction = true;
          onAction(type);
          run();
        }}
      />
    );
    // `content` is optional, so the copy runs only when there is text.
    const copyItem = createItem(
      "에필로그 복사",
      "copy_epilogue",
      () => content && copy(content, "에필로그가 복사되었습니다."),
    );
    // The delayed check lets an item's press come first. Choosing to save sets `hasAction` after
    // `onHide`, and the check then finds it true and stays quiet. Checked at once, the same choice
    // would report a cancel as well.
    showActionSheet({
      actions: [
        ...(hideCopyEpilogue ? [] : [copyItem]),
        createItem("이미지 저장", "save_image", onShareImage),
        ...(hideShareComment
          ? []
          : [createItem("작품 댓글 공유", "share_comment", () => onShareComment?.())]),
      ],
      // Items call `onAction` after the sheet has closed.
      onHide: () => setTimeout(() => !hasAction && onAction("cancel")),
    });
  };
}

type EndingCardShareOptions = {
  character?: Story;
  costInfo: CustomEndingCardCostInfo;
  endingId?: string;
  endingName: string;
  focusedEpilogue?: Epilogue;
  storyName: string;
  userProfile?: UserProfile | null;
};

/** The share menu of a collected ending, with its events. */
export function useEndingCardShare({
  character,
  costInfo,
  endingId,
  endingName,
  focusedEpilogue,
  storyName,
  userProfile,
}: EndingCardShareOptions) {
  // Must be attached to the card on screen; with nothing attached, saving has no card to capture
  // and ends quietly.
  const endingCardRef = useRef<EndingCardHandle>(null);
  const [isCommentSheetOpen, setIsCommentSheetOpen] = useState(false);
  const save = useSaveEndingImage();
  // The ending's details come from the focused epilogue and are undefined without one, whereas the
  // id comes from the options.
  const logEndingImageAction = (type: EndingShareAction) =>
    Analytics.logEvent("click_story_ending_image_action", {
      ...getStoryProperties(character, userProfile?.zorliUid),
      action_type: type,
      chat_id: "",
      ending_grade: focusedEpilogue?.rarity,
      ending_id: endingId,
      ending_name: focusedEpilogue?.title,
      image_gen_count: focusedEpilogue?.endingCardCount,
      is_free: getCustomEndingCardPrice(costInfo) === 0,
    });
  // True only after a failed generation. While no epilogue is focused, both text items stay in the
  // menu.
  const hasNoText = focusedEpilogue?.isEpilogueGenerationError === true;
  const handlePressUpload = useEndingShareActionSheet({
    content: focusedEpilogue?.content,
    hideCopyEpilogue: hasNoText,
    hideShareComment: hasNoText,
    // The ref is read on press, by which time the card has been mounted. The file is named after
    // `endingName`, not the epilogue's title used in the event.
    onShareImage: () => save({ card: endingCardRef.current, storyName, title: endingName }),
    onShareComment: () => setIsCommentSheetOpen(true),
    onAction: logEndingImageAction,
  });
  return {
    endingCardRef,
    handlePressUpload,
    isCommentSheetOpen,
    setIsCommentSheetOpen,
    logEndingImageAction,
  };
}

type EndingShareOptions = {
  content?: string;
  endingCardRef: RefObject<EndingCardHandle | null>;
  hideCopyEpilogue?: boolean;
  hideShareComment?: boolean;
  onCommentSheetOpen: () => void;
  onEndingImageAction?: (type: EndingShareAction) => void;
  storyName: string;
  title: string;
};

/** The share menu of an ending in the chat. */
export function useEndingShare({
  endingCardRef,
  onCommentSheetOpen,
  onEndingImageAction,
  storyName,
  title,
  ...menu
}: EndingShareOptions) {
  // Kept outside render state: opening or closing the menu needs no redraw, and readers of the ref
  // get the current value.
  const isActionSheetOpenRef = useRef(false);
  const save = useSaveEndingImage();
  const show = useEndingShareActionSheet({
    ...menu,
    onShareImage: () => save({ card: endingCardRef.current, storyName, title }),
    onShareComment: onCommentSheetOpen,
    // Called for a cancel too, so the flag falls back to false however the menu is closed. It does
    // so before the caller's handler runs, which may be absent.
    onAction(type) {
      isActionSheetOpenRef.current = false;
      onEndingImageAction?.(type);
    },
  });
  return {
    // Marks the menu as open before showing it; `onAction` is the counterpart that clears the
    // mark.
    handlePressUpload() {
      isActionSheetOpenRef.current = true;
      show();
    },
    isActionSheetOpenRef,
  };
}
