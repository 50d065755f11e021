/*
 * Shows the room's name, which opens a sheet for renaming, and the version row if the chat carries
 * update info. The sheet knows nothing of the request: RoomHead gives it a callback that resolves
 * to true or false, and the sheet closes or unlocks accordingly. The update row logs the entry and
 * then opens the update sheet with the same event properties.
 */
import PencilLine from "lucide-react-native/icons/pencil-line";
import { useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { ChatRoomSettingItemMenu } from "@/components/chat/ChatRoomSettingRows";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { FieldsLocked } from "@/components/common/design/textInput/TextInputProps";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { UpdateInfoMenuRow } from "@/components/contentUpdate/ContentUpdateInfoEntry";
import { useShowUpdateInfoCharacterChatSheet } from "@/components/contentUpdate/UpdateInfoBottomSheet";
import type { CharacterChat } from "@/features/characterChat/records";
import { useUpdateCharacterChat } from "@/features/characterChat/roomMutations";
import type { Character } from "@/features/content/records";
import { logUpdateEntry } from "@/features/contentUpdate/updateInfo";

/**
 * Limits what can be typed, through the input's maxLength; confirm doesn't check the length again.
 */
const MAX_TITLE_LENGTH = 32;
const styles = StyleSheet.create({ button: { flex: 1 } });

/**
 * The callback must resolve even on failure: a rejection would skip the unlocking in confirm and
 * leave the sheet in its saving state.
 */
type ChatTitleEditBottomSheetProps = {
  initialTitle: string;
  /** Resolves to false if saving has failed. */
  onPressConfirm: (title: string) => Promise<boolean>;
};

/** Renames a room. On failure, the sheet stays open with the text. */
function ChatTitleEditBottomSheet({ initialTitle, onPressConfirm }: ChatTitleEditBottomSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  // Starts from the room's own title, so a room that shows its character's name for want of a
  // title opens with an empty field.
  const [title, setTitle] = useState(initialTitle);
  const [isSaving, setIsSaving] = useState(false);
  // An exact comparison: an added space counts as a change.
  const isUnchanged = title === initialTitle;

  async function confirm() {
    // The keyboard's submit also calls confirm and isn't stopped by the disabled button, so the
    // check is needed here too.
    if (isUnchanged || isSaving) return;
    setIsSaving(true);
    // After a success isSaving stays true while the sheet closes, which keeps the field locked and
    // bars a second save. After a failure it's reset, so the user can try again with the typed
    // text.
    if (await onPressConfirm(title)) await hide();
    else setIsSaving(false);
  }

  return (
    <VStack gap={20} ph={20} pt={32} pb={8}>
      <Typo size="xl" weight="bold" role="heading">
        채팅방 이름 수정
      </Typo>
      <FieldsLocked value={isSaving}>
        <Input
          autoFocus={Platform.OS !== "web"}
          accessibilityLabel="채팅방 이름"
          value={title}
          onChangeText={setTitle}
          maxLength={MAX_TITLE_LENGTH}
          onSubmitEditing={confirm}
        />
      </FieldsLocked>
      <HStack gap={8}>
        <View style={styles.button}>
          <Button variant="secondary" size="large" label="취소" onPress={() => void hide()} />
        </View>
        <View style={styles.button}>
          <Button size="large" label="저장하기" disabled={isUnchanged} loading={isSaving} onPress={confirm} />
        </View>
      </HStack>
    </VStack>
  );
}

type RoomHeadProps = { chat: CharacterChat; character: Character };

/** The room's name and the version of its character. */
export function RoomHead({
  chat: { _id: chatId, title, updateInfo: latestUpdate },
  character,
}: RoomHeadProps) {
  const { show } = useCustomScreenTrueSheet();
  const showUpdate = useShowUpdateInfoCharacterChatSheet();
  const update = useUpdateCharacterChat({ chatId });

  function rename() {
    // Turns both outcomes into a value, as the sheet expects; a rejected update becomes false.
    const onPressConfirm = (newTitle: string) =>
      update({ title: newTitle }).then(
        () => true,
        () => false,
      );
    void show({
      Component: <ChatTitleEditBottomSheet initialTitle={title} onPressConfirm={onPressConfirm} />,
      trueSheetProps: { detents: ["auto"], accessibilityLabel: "채팅방 이름 수정" },
    });
  }

  function openUpdate() {
    // The row exists only with update info; the check also narrows the type for the lines below.
    if (!latestUpdate) return;
    // Takes isForceRequired out, so neither the log nor the sheet receives it.
    const { isForceRequired, ...updateInfo } = latestUpdate;
    const eventParams = {
      character_id: character._id,
      character_name: character.name,
      chat_id: chatId,
      entry_point: "chat_room",
      feature_name: "single_character",
      is_owner: character.isMyContent,
      service_detail: "chat",
      visibility: character.visibility,
    };
    logUpdateEntry(updateInfo, eventParams);
    showUpdate({ chatId, characterId: character._id, updateInfo, eventParams });
  }

  // An empty title falls back to the character's name. The version row marks an update only if the
  // versions differ upwards: from 2 to 3 it does, from 3 to 3 it just shows the version.
  return (
    <>
      <ChatRoomSettingItemMenu title={title || character.name} Icon={PencilLine} onPress={rename} />
      {latestUpdate ? (
        <UpdateInfoMenuRow
          version={latestUpdate.fromVersion}
          hasUpdate={latestUpdate.fromVersion < latestUpdate.toVersion}
          onPress={openUpdate}
        />
      ) : null}
    </>
  );
}
