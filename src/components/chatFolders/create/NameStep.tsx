/*
 * Asks for the name of a new folder. The step is fully controlled: text, validity and progress
 * come from the parent, and the field and buttons only report back.
 */
import { FolderNameField } from "@/components/chatFolders/sheets/FolderNameField";
import { SheetButtons } from "@/components/chatFolders/sheets/SheetButtons";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { FieldsLocked } from "@/components/common/design/textInput/FieldsLocked";

type Props = {
  name: string;
  /** Whether the name is all that is asked for. */
  submitMode: "save" | "confirm";
  /**
   * Locks the field and shows the main button as loading; the cancel button stays enabled.
   */
  submitting: boolean;
  isNameValid: boolean;
  onChangeName: (name: string) => void;
  onCancel: () => void;
  /**
   * Also called from the keyboard, where `isNameValid` is not checked, so the parent must check
   * the name itself.
   */
  onSubmit: () => void;
};

/**
 * Keyed by `submitMode`, so a new mode needs a label here.
 */
const LABELS = { save: "저장", confirm: "확인" };

export const NameStep = ({
  name,
  submitMode,
  submitting,
  isNameValid,
  onChangeName,
  onCancel,
  onSubmit,
}: Props) => (
  <VStack>
    <VStack gap={16} ph={20} pt={12} pb={8}>
      <VStack gap={4}>
        <Typo size="lg" weight="semibold" accessibilityRole="header">
          새 보관함 만들기
        </Typo>
        <Typo size="sm" fontColor="mutedForeground">
          보관함을 만들고 채팅을 쉽게 관리해보세요
        </Typo>
      </VStack>
      <FieldsLocked value={submitting}>
        <FolderNameField name={name} onChangeName={onChangeName} onSubmit={onSubmit} />
      </FieldsLocked>
    </VStack>
    <SheetButtons
      secondary={{ label: "취소", onPress: onCancel }}
      primary={{
        label: LABELS[submitMode],
        disabled: !isNameValid,
        loading: submitting,
        onPress: onSubmit,
      }}
    />
  </VStack>
);
