/*
 * Draws the chat's input row for a guest and turns both of its main buttons into calls of
 * enterRoom, each with its own event name. The text is owned by the parent, which is told of
 * typing and also lends its setter to the situation marker; only the selection is kept here.
 * characterId and funnelId arrive as the rest of the props and go into the logged marker event.
 */
import Lightbulb from "lucide-react-native/icons/lightbulb";
import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { CharacterChatInputRow } from "@/components/characterChat/input/CharacterChatInputRow";
import { CharacterChatSendButton } from "@/components/characterChat/input/CharacterChatSendButton";
import type { EnterRoom } from "@/components/chat/guest/useRoomGate";
import { useSituationMarker } from "@/components/chat/input/useSituationMarker";
import { IconButton } from "@/components/common/design/IconButton";
import { isEmptyMessage } from "@/lib/markdownText";
import { type GuestVisit, logGateEvent } from "./logGateEvent";

type Props = GuestVisit & {
  text: string;
  /**
   * Takes a new text or an updater, as a React state setter does: typing hands over the whole
   * string, and the marker hook receives this same function as setText.
   */
  onChangeText: (change: string | ((text: string) => string)) => void;
  enterRoom: EnterRoom;
};

/** The room's input for somebody who has no room yet: what they write waits for them there. */
export function GuestChatInput({ text, onChangeText, enterRoom, ...visit }: Props) {
  const inputRef = useRef<TextInput>(null);
  // Shared by the marker hook, which is also given the setter, and by the row, which shows it.
  const [selection, setSelection] = useState({ start: 0, end: 0 });
  const { onSelectionChange, onEdit, addMarker } = useSituationMarker({
    inputRef,
    selection,
    setSelection,
    setText: onChangeText,
  });
  return (
    <CharacterChatInputRow
      inputRef={inputRef}
      value={text}
      onChangeText={(next) => {
        // The marker hook hears of the edit before the parent is given the new text; keep the two
        // in this order.
        onEdit();
        onChangeText(next);
      }}
      selection={selection}
      onSelectionChange={onSelectionChange}
      onPressAddAsterisk={() => {
        logGateEvent("click_chat_situation_action", { ...visit, featureName: "single_character" });
        addMarker();
      }}
      leftButton={
        <IconButton
          icon={Lightbulb}
          variant="outline"
          size="medium"
          accessibilityLabel="추천답변"
          onPress={() => enterRoom("click_recommend_answer")}
        />
      }
      sendButton={
        <CharacterChatSendButton
          mode={isEmptyMessage(text) ? "play" : "send"}
          isDisabled={false}
          onPress={() => enterRoom("click_generate_btn", { skipToast: true })}
        />
      }
    />
  );
}
