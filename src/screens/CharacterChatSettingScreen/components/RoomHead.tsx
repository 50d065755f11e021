/*
 * Builds the top rows of a chat room's settings. The first row shows the room's title and opens a
 * sheet that saves a new one through the chat's update mutation. The second appears when the chat
 * carries update info; pressing it logs the entry and then opens the update sheet, with the same
 * event parameters for both.
 */
import PencilLine from "lucide-react-native/icons/pencil-line";
import { ChatRoomSettingItemMenu } from "@/components/chat/ChatRoomSettingRows";
import { ChatTitleEditBottomSheet } from "@/components/chat/settings/ChatTitleEditBottomSheet";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { UpdateInfoMenuRow } from "@/components/contentUpdate/ContentUpdateInfoEntry";
import { useShowUpdateInfoCharacterChatSheet } from "@/components/contentUpdate/UpdateInfoBottomSheet";
import type { CharacterChat } from "@/features/characterChat/records";
import { useUpdateCharacterChat } from "@/features/characterChat/roomMutations";
import type { Character } from "@/features/content/records";
import { logUpdateEntry } from "@/features/contentUpdate/logUpdateEntry";

type Props = { chat: CharacterChat; character: Character };

/** The room's name, and the character's version that it plays. */
export function RoomHead({ chat: { _id: chatId, title, updateInfo: offer }, character }: Props) {
  const { show } = useCustomScreenTrueSheet();
  const showUpdate = useShowUpdateInfoCharacterChatSheet();
  const update = useUpdateCharacterChat({ chatId });

  function rename() {
    // Turns the outcome of the save into a boolean, so the sheet gets false for a failed save
    // instead of a rejected promise.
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
    if (!offer) return;
    // Splits `isForceRequired` off, so neither the log nor the sheet receives it.
    const { isForceRequired, ...updateInfo } = offer;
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

  // A room without a title shows the character's name, while the rename sheet still starts from
  // the raw title. The version row stays when nothing is newer: versions 2 and 3 give `hasUpdate`
  // true, 3 and 3 give false.
  return (
    <>
      <ChatRoomSettingItemMenu title={title || character.name} Icon={PencilLine} onPress={rename} />
      {offer ? (
        <UpdateInfoMenuRow
          version={offer.fromVersion}
          hasUpdate={offer.fromVersion < offer.toVersion}
          onPress={openUpdate}
        />
      ) : null}
    </>
  );
}
