/*
 * Wires the share menu of a collected ending to its three outcomes: saving the card as an image,
 * opening the comment sheet, and logging the choice. The caller must attach `endingCardRef` to the
 * card it shows, as the image is captured through it. The comment sheet itself is the caller's to
 * render, from the open state returned here.
 */
import { useRef, useState } from "react";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import { getStoryProperties } from "@/components/endings/getStoryProperties";
import { getCustomEndingCardPrice } from "@/features/collectedEndings/customCards";
import type { CustomEndingCardCostInfo, Epilogue } from "@/features/collectedEndings/records";
import type { Story } from "@/features/content/records";
import type { UserProfile } from "@/features/userProfile/records";
import { Analytics } from "@/services/analytics/Analytics";
import { type EndingShareAction, useEndingShareActionSheet } from "./useEndingShareActionSheet";
import { useSaveEndingImage } from "./useSaveEndingImage";

type Options = {
  character?: Story;
  costInfo: CustomEndingCardCostInfo;
  endingId?: string;
  endingName: string;
  focusedEpilogue?: Epilogue;
  storyName: string;
  userProfile?: UserProfile | null;
};

/** The share menu of a collected ending; it logs each choice itself. */
export function useEndingCardShare({
  character,
  costInfo,
  endingId,
  endingName,
  focusedEpilogue,
  storyName,
  userProfile,
}: Options) {
  const endingCardRef = useRef<EndingCardHandle>(null);
  const [isCommentSheetOpen, setIsCommentSheetOpen] = useState(false);
  const save = useSaveEndingImage();
  // Returned as well as passed to the menu, so the caller can log an action with the same
  // properties. `is_free` is true exactly when the computed price is 0.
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
  // Compared with `true` so that a missing epilogue counts as written. When generation failed,
  // there is no text to offer, and both the copy and comment items are hidden.
  const isUnwritten = focusedEpilogue?.isEpilogueGenerationError === true;
  const handlePressUpload = useEndingShareActionSheet({
    content: focusedEpilogue?.content,
    hideCopyEpilogue: isUnwritten,
    hideShareComment: isUnwritten,
    // Reads the ref when the item is pressed; reading it during render could pass on null from
    // before the card was mounted.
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
