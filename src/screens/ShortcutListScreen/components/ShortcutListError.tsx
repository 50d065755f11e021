/*
 * Tells the user that loading failed and offers a button to retry.
 */
import { ShortcutListMessage } from "./ShortcutListMessage";

export const ShortcutListError = ({ onRetry }: { onRetry: () => void }) => (
  <ShortcutListMessage
    title="단축어를 불러오지 못했어요"
    description="네트워크 상태를 확인하고 다시 시도해주세요"
    buttonLabel="다시 시도"
    onPress={onRetry}
  />
);
