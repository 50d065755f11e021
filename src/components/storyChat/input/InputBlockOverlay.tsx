/*
 * Covers a blocked story's input with one reason, chosen by safety block, status and visibility in
 * that order. Only a safety block also brings the button that opens the settings.
 */
import { BlockedInputView } from "@/components/chat/input/BlockedInputView";
import { Button } from "@/components/common/design/Button";
import type { ContentVisibility } from "@/features/content/records";

type Props = {
  isSafetyBlocked: boolean;
  status: string;
  visibility: ContentVisibility;
  onPressSafetySetting: () => void;
};

const BY_STATUS: Record<string, string> = {
  blocked: "플레이가 제한된 스토리예요.\n제작자가 수정을 완료하면 다시 플레이할 수 있어요.",
  deleted: "스토리가 삭제되어 플레이가 어려워요",
};

/**
 * A "deleted" story that is also private gets the text for "deleted", because the status is looked
 * up first; an "active" public one gets an empty reason.
 */
function getReason({ isSafetyBlocked, status, visibility }: Props) {
  if (isSafetyBlocked) return "이 스토리는 관리자에 의해 성인 작품으로 전환되었어요";
  return BY_STATUS[status] ?? (visibility === "private" ? "스토리가 비공개되어 플레이가 어려워요" : "");
}

/** Covers the input of a story that may not be played, and says why. */
export function InputBlockOverlay(props: Props) {
  return (
    <BlockedInputView reason={getReason(props)}>
      {props.isSafetyBlocked && (
        <Button size="small" variant="secondary" label="설정 변경하기" onPress={props.onPressSafetySetting} />
      )}
    </BlockedInputView>
  );
}
