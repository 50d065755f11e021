/*
 * Renders three swipeable rows and a line of text that records which of their actions ran. Each
 * row has one left action, two right ones and a press on the row itself; all four append to the
 * same log state, which is shown joined by commas in the order the entries were added.
 */
import BellOff from "lucide-react-native/icons/bell-off";
import Pin from "lucide-react-native/icons/pin";
import Trash2 from "lucide-react-native/icons/trash-2";
import { useState } from "react";
import { SwipeRow } from "@/components/chatList/SwipeRow";
import { Typo } from "@/components/common/design/Typo";
import { Example } from "../Example";

const ROOMS = ["1번 대화방", "2번 대화방", "3번 대화방"];

export function SwipeExample() {
  const [log, setLog] = useState<string[]>([]);
  // Returns a handler instead of logging at once, so calling it during render only prepares the
  // text. The functional update appends to the newest array, so two presses before a render both
  // stay.
  const addToLog = (text: string) => () => setLog((lines) => [...lines, text]);
  return (
    <Example title="SwipeRow" column>
      <Typo testID="swipes" size="xs">
        {log.join(", ")}
      </Typo>
      {ROOMS.map((room) => (
        <SwipeRow
          key={room}
          label={room}
          left={[
            { id: "pin", label: "고정", icon: Pin, color: "lineGray3", onPress: addToLog(`고정 ${room}`) },
          ]}
          right={[
            {
              id: "mute",
              label: "알림",
              icon: BellOff,
              color: "lineGray2",
              onPress: addToLog(`알림 ${room}`),
            },
            {
              id: "delete",
              label: "삭제",
              icon: Trash2,
              color: "brandStroke",
              onPress: addToLog(`삭제 ${room}`),
            },
          ]}
          onPress={addToLog(`열기 ${room}`)}
        >
          <Typo p={16}>{room}</Typo>
        </SwipeRow>
      ))}
    </Example>
  );
}
