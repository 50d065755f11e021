/*
 * Edits the room settings of a new party: visibility, title, number of members and chat mode. The
 * component is controlled: each control shows a value from room and reports a change holding just
 * its own key, which the parent must merge. Only the open state of the model sheet lives here.
 */
import { useState } from "react";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import type { ChatModel } from "@/features/chat/records";
import { FieldLabel } from "./FieldLabel";
import type { Room } from "./Room";
import { SelectField } from "./SelectField";
import { VisibilitySelectField } from "./VisibilitySelectField";

/**
 * onChange gets only what changed, for example { maxMemberCount: 4 }; replacing the whole room
 * with it would lose the other settings.
 */
type Props = { room: Room; models: ChatModel[]; onChange: (change: Partial<Room>) => void };

/**
 * Member counts on offer. The form starts at 2, so keep that number here or change both.
 */
const PLACES = [2, 3, 4, 5];

/**
 * The chat mode part stays out until room.chatModel is set, because the sheet is given its id as
 * the current model.
 */
export function RoomFields({ room, models, onChange }: Props) {
  const showActionSheet = useActionSheet();
  const [isModelSheetOpen, setModelSheetOpen] = useState(false);
  // Each item's key, title and result come from the same number: choosing "4" calls onChange with
  // maxMemberCount 4. Without a press on an item, the room stays as it was.
  const pickPlaces = () =>
    showActionSheet({
      actions: PLACES.map((maxMemberCount) => (
        <ActionSheetItem
          key={maxMemberCount}
          title={String(maxMemberCount)}
          onPress={() => onChange({ maxMemberCount })}
        />
      )),
    });
  return (
    <>
      <VisibilitySelectField
        currentVisibility={room.visibility}
        onPressVisibility={(visibility) => onChange({ visibility })}
      />
      <TextField
        essential
        label="채팅방 제목"
        description="채팅방 제목을 입력해 주세요"
        placeholder="방 제목을 입력해 주세요"
        value={room.title}
        onChangeText={(title) => onChange({ title })}
        maxLength={32}
        minHeight={44}
        textInputProps={{ multiline: false }}
        bottomAdornment={<TextFieldCounter />}
      />
      <SelectField
        required
        label="인원 설정"
        labelSize="base"
        labelWeight="semibold"
        caption="채팅방의 참여 인원을 설정해 주세요"
        captionSize="sm"
        value={room.maxMemberCount}
        onPressSelect={pickPlaces}
      />
      {room.chatModel && (
        <VStack gap={12}>
          <FieldLabel
            required
            label="대화 모드 설정"
            labelSize="base"
            labelWeight="semibold"
            caption="대화 모드를 설정해 주세요 (변경 가능)"
            captionSize="sm"
          />
          <ChatModelSelectBottomSheet
            width="100%"
            enableDynamicSizing
            availableModels={models}
            currentModelId={room.chatModel._id}
            onPressModel={(chatModel) => onChange({ chatModel })}
            isModelSelectBottomSheetVisible={isModelSheetOpen}
            setIsModelSelectBottomSheetVisible={setModelSheetOpen}
          />
        </VStack>
      )}
    </>
  );
}
