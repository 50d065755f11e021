/*
 * Connects the share menu to image saving and the caller's comment sheet, and tracks whether the
 * menu is open. The options not named here go to the menu unchanged.
 */
import { type RefObject, useRef } from "react";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import { type EndingShareAction, useEndingShareActionSheet } from "./useEndingShareActionSheet";
import { useSaveEndingImage } from "./useSaveEndingImage";

type Options = {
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
}: Options) {
  // A ref, so callbacks can read the latest value and changing it causes no render.
  const isActionSheetOpenRef = useRef(false);
  const save = useSaveEndingImage();
  const show = useEndingShareActionSheet({
    ...menu,
    onShareImage: () => save({ card: endingCardRef.current, storyName, title }),
    onShareComment: onCommentSheetOpen,
    // Clears the flag before telling the caller, who therefore already sees the menu as closed.
    onAction(type) {
      isActionSheetOpenRef.current = false;
      onEndingImageAction?.(type);
    },
  });
  return {
    handlePressUpload() {
      // Set before the menu is shown, so nothing that runs during opening sees the old value.
      isActionSheetOpenRef.current = true;
      show();
    },
    isActionSheetOpenRef,
  };
}
