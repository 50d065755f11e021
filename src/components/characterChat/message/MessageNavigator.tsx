/*
 * Shows a counter between two arrows for paging through the versions of an answer. It holds no
 * index of its own: the parent gives the current one and moves it in onLeft and onRight. Both
 * arrows are disabled while isLoading is set.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = {
  isLoading: boolean;
  /**
   * Counts from the newest version at 0 to the oldest at groupLength - 1, against the number on
   * screen. Of 3 versions, index 0 reads 3/3 and index 2 reads 1/3, so the left arrow stops at 2
   * and the right one at 0. A single version reads 1/1 with both arrows disabled.
   */
  selectedIndex: number;
  groupLength: number;
  onLeft: () => void;
  onRight: () => void;
};

type ArrowProps = { label: string; disabled: boolean; onPress: () => void; children: ReactNode };

/**
 * The disabled flag sets the paler color as well as blocking the press, so the two can't disagree.
 */
const Arrow = ({ label, disabled, onPress, children }: ArrowProps) => (
  <ThemedIcon.Pressable
    role="button"
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={12}
    color={disabled ? "lineGray3" : "lineGray1"}
    width={16}
    onPress={onPress}
  >
    {children}
  </ThemedIcon.Pressable>
);

/** Leafs through the versions of the newest answer; the newest has the highest number. */
export const MessageNavigator = ({ isLoading, selectedIndex, groupLength, onLeft, onRight }: Props) => (
  <HStack alignItems="center" gap={12}>
    <Arrow label="이전 답변" disabled={isLoading || selectedIndex === groupLength - 1} onPress={onLeft}>
      <ChevronLeft />
    </Arrow>
    <Typo size="sm" weight="medium" fontColor="lineGray1">
      {`${groupLength - selectedIndex}/${groupLength}`}
    </Typo>
    <Arrow label="다음 답변" disabled={isLoading || selectedIndex === 0} onPress={onRight}>
      <ChevronRight />
    </Arrow>
  </HStack>
);
