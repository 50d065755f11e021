/*
 * Pairs a checkbox with a pressable label, and provides the store that holds the choice. The
 * toggle shows the value it is given and reports presses; its callers connect it to the store. The
 * label is hidden from screen readers because the checkbox already carries the same words.
 */
import { create } from "zustand";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Checkbox } from "@/components/common/popups/Checkbox";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type Props = { isPrivate: boolean; onTogglePrivate: () => void };

/** Hides the text of a shared ending. */
export const PrivateToggle = ({ isPrivate, onTogglePrivate }: Props) => (
  <HStack alignItems="center" gap={8}>
    <Checkbox checked={isPrivate} onPress={onTogglePrivate} accessibilityLabel="에필로그 비공개" />
    <Typo size="sm" leading="none" weight="medium" onPress={onTogglePrivate} aria-hidden>
      에필로그 비공개
    </Typo>
  </HStack>
);

/**
 * The setter takes the new value instead of flipping the old one, so a caller can toggle with
 * `!isPrivate` or reset with `false`.
 */
type EpiloguePrivateState = { isPrivate: boolean; setIsPrivate: (isPrivate: boolean) => void };

/** Whether shared endings hide their text. */
export const useEpiloguePrivateStore = create<EpiloguePrivateState>()(
  typedPersist((set) => ({ isPrivate: false, setIsPrivate: (isPrivate) => set({ isPrivate }) }), {
    name: STORAGE_KEY.EPILOGUE_PRIVATE,
  }),
);
