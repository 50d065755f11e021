/*
 * Shows a gift's amount in a small rounded chip with a button that takes the gift off again; the
 * chip keeps no state, so it disappears only when the parent stops rendering it.
 */
import X from "lucide-react-native/icons/x";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * The amount is printed as given, so 0 would read "0개". Disabling blocks the remove button without
 * dimming the text.
 */
type Props = { amount: number; disabled?: boolean; onRemove: () => void };

/** The gift that will go with a comment. */
export const GiftChip = ({ amount, disabled, onRemove }: Props) => (
  <HStack
    alignSelf="flex-start"
    alignItems="center"
    gap={4}
    ph={8}
    height={28}
    borderRadius={14}
    bgColor="yellowForeground"
  >
    <PebbitIcon width={16} height={16} />
    <Typo size="sm" leading="none" weight="semibold">
      {`${amount}개`}
    </Typo>
    <ThemedIcon.Pressable
      width={14}
      color="lineGray2"
      hitSlop={10}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel="선물 빼기"
      onPress={onRemove}
    >
      <X />
    </ThemedIcon.Pressable>
  </HStack>
);
