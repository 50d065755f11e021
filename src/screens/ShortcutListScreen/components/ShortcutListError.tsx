import { ShortcutListMessage } from "./ShortcutListMessage";

type Props = { isRetrying: boolean; onRetry: () => void };

export const ShortcutListError = ({ isRetrying, onRetry }: Props) => (
  <ShortcutListMessage
    title="단축어를 불러오지 못했어요"
    description="네트워크 상태를 확인하고 다시 시도해주세요"
    buttonLabel="다시 시도"
    isBusy={isRetrying}
    onPress={onRetry}
  />
);
