/*
 * Shows the settings of a new party: visibility, title, member limit and chat model. The room's
 * values are held by the caller, and a control passes onChange just the key it changed, so the
 * caller has to merge that into the rest. The small components above the exported one build the
 * labels and the select box; only whether the model sheet is open is kept here.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { type ReactNode, useState } from "react";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import type { ChatModel } from "@/features/chat/records";
import { type PartyChatInfo, PartyChatVisibility } from "@/features/partyChat/records";

/** Settings of the new party. */
export type Room = Pick<PartyChatInfo, "visibility" | "title" | "maxMemberCount"> & { chatModel?: ChatModel };

/**
 * Size, leading and weight can be set apart for label and caption, so large section headings and
 * small field labels use one component.
 */
type FieldLabelProps = {
  label: string;
  caption?: string;
  labelSize?: TypoProps["size"];
  labelLeading?: TypoProps["leading"];
  labelWeight?: TypoProps["weight"];
  captionSize?: TypoProps["size"];
  captionLeading?: TypoProps["leading"];
  captionWeight?: TypoProps["weight"];
  /**
   * Adds the star only; nothing here checks that the field has a value.
   */
  required?: boolean;
};

/**
 * The star is a Typo nested in the label's Typo, so it flows in the same line and differs only in
 * colour. An empty caption gives null instead of "", because React Native does not accept a bare
 * string outside a text element.
 */
const FieldLabel = ({
  label,
  caption,
  labelSize = "sm",
  labelLeading = "none",
  labelWeight = "medium",
  captionSize = "xs",
  captionLeading = "none",
  captionWeight = "medium",
  required = false,
}: FieldLabelProps) => (
  <VStack gap={8}>
    <Typo size={labelSize} leading={labelLeading} weight={labelWeight}>
      {label}
      {required && (
        <Typo size={labelSize} leading={labelLeading} weight={labelWeight} fontColor="brandStroke">
          {" *"}
        </Typo>
      )}
    </Typo>
    {caption ? (
      <Typo size={captionSize} leading={captionLeading} weight={captionWeight} fontColor="mutedForeground">
        {caption}
      </Typo>
    ) : null}
  </VStack>
);

/**
 * The callback also runs for the option that is already chosen, so the receiver must cope with an
 * unchanged value.
 */
type VisibilitySelectFieldProps = {
  currentVisibility: PartyChatVisibility;
  onPressVisibility: (visibility: PartyChatVisibility) => void;
};

/**
 * The buttons appear in this order, and the visibility serves as the React key, so it must be
 * unique here.
 */
const VISIBILITIES = [
  { visibility: PartyChatVisibility.PUBLIC, label: "공개" },
  { visibility: PartyChatVisibility.LINKONLY, label: "링크 공개" },
];

/** Public, or only by link. */
const VisibilitySelectField = ({ currentVisibility, onPressVisibility }: VisibilitySelectFieldProps) => (
  <VStack gap={12}>
    <FieldLabel
      required
      label="채팅방 공개"
      labelSize="base"
      labelWeight="semibold"
      caption="채팅방 공개여부를 설정해주세요."
      captionSize="sm"
    />
    <HStack gap={8} accessibilityRole="radiogroup">
      {VISIBILITIES.map(({ visibility, label }) => (
        <Button
          key={visibility}
          flex={1}
          label={label}
          accessibilityRole="radio"
          aria-checked={visibility === currentVisibility}
          variant={visibility === currentVisibility ? "brandOpacity" : "outline"}
          onPress={() => onPressVisibility(visibility)}
        />
      ))}
    </HStack>
  </VStack>
);

type SelectInputProps<Value> = {
  /** For screen readers. */
  label?: string;
  /**
   * Also goes into the accessibility label as text, so a string or a number reads well, while a
   * plain object would be read as "[object Object]".
   */
  value: Value;
  renderSelectedComponent: (value: Value) => ReactNode;
  onPressSelect: () => void;
};

/**
 * The comma in <Value,> tells the TSX parser that this is a type parameter and not an element. The
 * trim removes the leading space when there is no label: " 4" becomes "4".
 */
const SelectInput = <Value,>({
  label = "",
  value,
  renderSelectedComponent,
  onPressSelect,
}: SelectInputProps<Value>) => (
  <HStack.Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label} ${value}`.trim()}
    onPress={onPressSelect}
    alignItems="center"
    width="100%"
    height={40}
    ph={12}
    borderRadius={8}
    borderColor="input"
    bgColor="card"
  >
    <VStack flex={1}>{renderSelectedComponent(value)}</VStack>
    <ThemedIcon color="lineGray2" width={16}>
      <ChevronDown />
    </ThemedIcon>
  </HStack.Pressable>
);

/**
 * Partial makes the label optional too. Without one the field is just the box, and the other label
 * props have no effect.
 */
type SelectFieldProps<Value> = Partial<FieldLabelProps> & {
  value: Value;
  /**
   * Needed as soon as the value is neither a string nor a number, since the default then draws an
   * empty box.
   */
  renderSelectedComponent?: (value: Value) => ReactNode;
  onPressSelect: () => void;
};

/**
 * Checks the type and not the truth of the value, so 0 is still shown. Null, undefined and objects
 * give null.
 */
const renderText = (value: unknown) =>
  typeof value === "string" || typeof value === "number" ? <Typo size="sm">{value}</Typo> : null;

/** A labelled field that opens a selection. */
const SelectField = <Value,>({
  label,
  value,
  renderSelectedComponent = renderText,
  onPressSelect,
  ...texts
}: SelectFieldProps<Value>) => (
  <VStack gap={12}>
    {label ? <FieldLabel {...texts} label={label} /> : null}
    <SelectInput
      label={label}
      value={value}
      renderSelectedComponent={renderSelectedComponent}
      onPressSelect={onPressSelect}
    />
  </VStack>
);

/**
 * A change holds only the touched key, for example { maxMemberCount: 4 }. A receiver that replaced
 * the room with it would lose the other settings.
 */
type RoomFieldsProps = { room: Room; models: ChatModel[]; onChange: (change: Partial<Room>) => void };

/**
 * The limits on offer, as numbers. The sheet lists them in this order.
 */
const MEMBER_COUNTS = [2, 3, 4, 5];

export function RoomFields({ room, models, onChange }: RoomFieldsProps) {
  const showActionSheet = useActionSheet();
  // The model sheet is controlled from outside: it gets both the flag and the setter, so it can
  // open and close itself.
  const [isModelSheetOpen, setModelSheetOpen] = useState(false);
  // The items are built when the field is pressed. Their titles are strings, but onChange receives
  // the number, so choosing "3" reports { maxMemberCount: 3 }.
  const selectMemberCount = () =>
    showActionSheet({
      actions: MEMBER_COUNTS.map((maxMemberCount) => (
        <ActionSheetItem
          key={maxMemberCount}
          title={String(maxMemberCount)}
          onPress={() => onChange({ maxMemberCount })}
        />
      )),
    });
  // The title field stops at 32 characters and stays on one line. The model block is left out
  // while the room has no chatModel, because the sheet needs the current model's id. Choosing a
  // model reports the whole record, not just its id.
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
        onPressSelect={selectMemberCount}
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
