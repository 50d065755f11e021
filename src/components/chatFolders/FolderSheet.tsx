/*
 * Provides the shared parts of the folder sheets: a name field with a length limit, the sheet
 * itself, and a pair of buttons at its bottom. A small hook goes with them that remembers the last
 * value for content which must outlive its data while a sheet closes. The parts don't depend on
 * each other, and each caller combines those it needs.
 */
import { type ReactNode, useState } from "react";
import { Platform } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button, type ButtonProps } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { BottomSheetModalProps } from "@/components/common/sheets/SheetModal";
import { ThemedBottomSheetModal } from "@/components/common/sheets/ThemedBottomSheetModal";
import {
  CHAT_FOLDER_NAME_MAX_LENGTH,
  clampToMaxLength,
  isOverMaxLength,
} from "@/features/chatFolders/mutations";

type FolderNameFieldProps = {
  name: string;
  onChangeName: (name: string) => void;
  onSubmit: () => void;
  /**
   * Affects the message only; names are cut with or without it.
   */
  hasHint?: boolean;
};

/** Cuts off names over the limit and shows a hint. */
export function FolderNameField({ name, onChangeName, onSubmit, hasHint = false }: FolderNameFieldProps) {
  // Set at the first cut and not reset, so the hint stays for as long as the field is mounted,
  // even after the name gets shorter.
  const [wasCut, setWasCut] = useState(false);
  return (
    <VStack gap={8}>
      <Input
        autoFocus
        accessibilityLabel="보관함 이름"
        placeholder="이름을 입력하세요"
        value={name}
        onChangeText={(text) => {
          // Looks at the raw text. After clamping, the excess would be gone and the cut could no
          // longer be noticed.
          if (isOverMaxLength(text)) setWasCut(true);
          onChangeName(clampToMaxLength(text));
        }}
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
      {hasHint && wasCut && (
        <Typo size="xs" fontColor="brandStroke" role="status">
          {`최대 ${CHAT_FOLDER_NAME_MAX_LENGTH}자까지 입력할 수 있어요`}
        </Typo>
      )}
    </VStack>
  );
}

/**
 * The picked props go straight to the modal, while label becomes its accessibility label and isn't
 * drawn.
 */
type FolderSheetProps = Pick<BottomSheetModalProps, "snapPoints" | "maxDynamicContentSize" | "onDismiss"> & {
  visible: boolean;
  label: string;
  isDismissible?: boolean;
  children: ReactNode;
};

export const FolderSheet = ({ visible, label, isDismissible, children, ...modalProps }: FolderSheetProps) => (
  <ThemedBottomSheetModal
    isVisible={visible}
    isDismissible={isDismissible}
    modalProps={{ ...modalProps, accessibilityLabel: label }}
  >
    {children}
  </ThemedBottomSheetModal>
);

/**
 * Both buttons are required, but callers can't choose variant or width, which are fixed below.
 */
type SheetButtonsProps = Record<
  "secondary" | "primary",
  Pick<ButtonProps, "label" | "disabled" | "loading" | "onPress">
>;

/** Buttons at the bottom of a sheet. */
export function SheetButtons({ secondary, primary }: SheetButtonsProps) {
  // With a bottom inset of 34 the padding is 34 + 8 = 42, and on Android it is 8.
  const { bottom } = useSafeAreaInsets();
  // On Android the sheet already adds the safe area.
  const inset = Platform.OS === "android" ? 0 : bottom;
  return (
    <HStack gap={8} ph={20} pt={12} pb={inset + 8}>
      <Button {...secondary} variant="secondary" flex={1} />
      <Button {...primary} variant="primary" flex={1} />
    </HStack>
  );
}

/** Keeps the last value, so that a closing sheet still shows its content. */
export function useLastPresent<Value>(value: Value | null | undefined): Value | null | undefined {
  // Starts as null or undefined if the first value is absent, so there is nothing to fall back on
  // until one has been present.
  const [last, setLast] = useState(value);
  // Updates during render, without an effect. Values are compared by identity, so pass one that
  // stays the same between renders: an object built anew in each render would differ every time
  // and never let rendering settle.
  if (value && value !== last) setLast(value);
  // A present value wins at once. Going from folder A to null still returns A, and a later folder
  // B replaces it.
  return value ?? last;
}
