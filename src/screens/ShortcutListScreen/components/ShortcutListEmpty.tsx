/*
 * Invites the user to create a first shortcut, with a button that starts adding.
 */
import { ShortcutListMessage } from "./ShortcutListMessage";

export const ShortcutListEmpty = ({ onPressAdd }: { onPressAdd: () => void }) => (
  <ShortcutListMessage
    title="첫 단축어를 만들어보세요"
    description={"자주 쓰는 프롬프트를 단축어로 만들어두면\n어느 채팅방에서든 한 번에 호출할 수 있어요"}
    buttonLabel="추가하기"
    onPress={onPressAdd}
  />
);
