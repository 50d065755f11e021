/*
 * Builds an action sheet for an ending and reports what the user does with it. The hook returns
 * `show`, which creates the rows anew for each opening and drops those hidden by the options.
 * Every row goes through `row`, so `onAction` hears of the choice before the work itself starts.
 */
import { useCopyClipboard } from "@/components/common/hooks/useNativeShare";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";

export type EndingShareAction = "copy_epilogue" | "save_image" | "share_comment" | "cancel";

type Options = {
  content?: string;
  hideCopyEpilogue?: boolean;
  hideShareComment?: boolean;
  onShareImage: () => unknown;
  onShareComment?: () => void;
  onAction: (type: EndingShareAction) => void;
};

/** Offers what can be done with an ending outside of its view. */
export function useEndingShareActionSheet({
  content,
  hideCopyEpilogue = false,
  hideShareComment = false,
  onShareImage,
  onShareComment,
  onAction,
}: Options) {
  const showActionSheet = useActionSheet();
  const copy = useCopyClipboard();
  return function show() {
    // Belongs to one opening of the sheet. `onHide` reads it in a later task, so a press handled
    // in the same task as the hide has already set it, and "cancel" isn't reported as well.
    let isChosen = false;
    const row = (title: string, type: EndingShareAction, run: () => unknown) => (
      <ActionSheetItem
        key={type}
        title={title}
        onPress={() => {
          isChosen = true;
          onAction(type);
          run();
        }}
      />
    );
    // With empty or undefined `content` a press still reports "copy_epilogue", but nothing is
    // copied.
    const copyRow = row(
      "에필로그 복사",
      "copy_epilogue",
      () => content && copy(content, "에필로그가 복사되었습니다."),
    );
    showActionSheet({
      actions: [
        ...(hideCopyEpilogue ? [] : [copyRow]),
        row("이미지 저장", "save_image", onShareImage),
        ...(hideShareComment ? [] : [row("작품 댓글 공유", "share_comment", () => onShareComment?.())]),
      ],
      // The choice is told first.
      onHide: () => setTimeout(() => !isChosen && onAction("cancel")),
    });
  };
}
