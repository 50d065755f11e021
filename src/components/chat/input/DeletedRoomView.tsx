import type { ComponentProps } from "react";
import { BlockedInputView } from "./BlockedInputView";
import { ClosedRoomExit } from "./ClosedRoomExit";

/** Stands in place of the input of a room that was deleted elsewhere. */
export const DeletedRoomView = (room: ComponentProps<typeof ClosedRoomExit>) => (
  <BlockedInputView reason="채팅방이 삭제되어 플레이할 수 없어요">
    <ClosedRoomExit {...room} />
  </BlockedInputView>
);
