/*
 * Decides what the bottom of the chat room shows and which action its buttons carry.
 * useCharacterChatInput supplies the state and the handlers; CharacterChatInput maps them to a
 * delete bar while a message is selected, or else to CharacterChatInputRow with a left and a send
 * button chosen by state. Text, selection and ref belong to the hook, so they outlive a remount of
 * the row.
 */
import Lightbulb from "lucide-react-native/icons/lightbulb";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { IconButton } from "@/components/common/design/IconButton";
import { getBlockReason } from "@/features/characterChat/access";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { isEmptyMessage } from "@/lib/markdownText";
import { CharacterChatInputRow, CharacterChatSendButton } from "./CharacterChatInputRow";
import { useCharacterChatInput } from "./useCharacterChatInput";

const styles = StyleSheet.create({ bar: { paddingTop: 8, paddingHorizontal: 16 } });

type Props = { isPending: boolean; onPress: () => void };

/** Replaces the input while a message is selected for deletion. */
function DeleteBar({ isPending, onPress }: Props) {
  const { colors } = useColors();
  // The negative margin offsets the extra padding in the layout, while the background still
  // extends over the bottom inset. With an inset of 34 the margin is -34 and the padding 42, so
  // the bar takes up a net 8 points below the button.
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.bar,
        { marginBottom: -bottom, paddingBottom: 8 + bottom, backgroundColor: colors.accent },
      ]}
    >
      <Button variant="brand" size="large" label="메시지 삭제" loading={isPending} onPress={onPress} />
    </View>
  );
}

export function CharacterChatInput() {
  const bar = useCharacterChatInput();
  const { character } = useCharacterChatSocket();
  const { input, editingId, deleteState, isStreaming } = bar;
  const [resetCount, setResetCount] = useState(0);
  // Returns only after all hooks have run, so switching between the bar and the row keeps the hook
  // order intact.
  if (deleteState.selectedId !== null)
    return <DeleteBar isPending={deleteState.isPending} onPress={bar.onPressDelete} />;

  // The send button's cases are tested in order: an edit comes first, then a running answer, then
  // an empty field, then a plain send. An empty field during streaming therefore shows
  // "streaming", not "play". The modes "play" and "send" share bar.play as their handler.
  return (
    <CharacterChatInputRow
      // Remounting resets the field's height.
      key={resetCount}
      inputRef={input.ref}
      value={input.value}
      // The block reason is shown over the input instead.
      placeholder={getBlockReason(character) && ""}
      onChangeText={(text) => {
        input.onEdit();
        input.setValue(text);
      }}
      selection={input.selection}
      onSelectionChange={input.onSelectionChange}
      onPressAddAsterisk={bar.onPressAddAsterisk}
      leftButton={
        bar.showCancelButton ? (
          <IconButton
            icon={X}
            variant="outline"
            size="medium"
            accessibilityLabel={editingId ? "수정 취소" : "추천답변 닫기"}
            onPress={() => {
              bar.onPressCancel();
              // A new key, say 1 after 0, makes React discard the row together with its multi-line
              // state and mount a fresh one.
              setResetCount((count) => count + 1);
            }}
          />
        ) : (
          <IconButton
            icon={Lightbulb}
            variant="outline"
            size="medium"
            accessibilityLabel="추천답변"
            disabled={isStreaming || !bar.canGenerateSuggestion}
            onPress={bar.onPressSuggestion}
          />
        )
      }
      sendButton={
        editingId ? (
          <CharacterChatSendButton
            mode="confirm"
            isDisabled={bar.isEditPending || isEmptyMessage(input.value)}
            onPress={bar.onPressConfirmEdit}
          />
        ) : (
          <CharacterChatSendButton
            mode={isStreaming ? "streaming" : isEmptyMessage(input.value) ? "play" : "send"}
            isDisabled={!bar.isReady}
            onPress={bar.play}
          />
        )
      }
    />
  );
}
