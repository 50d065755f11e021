/*
 * Draws a sheet's title with a close button at the other end of the row. It keeps no state: a
 * press only calls the onPressHide it was given, so closing is up to the owner.
 */
import X from "lucide-react-native/icons/x";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { GuidelineProps } from "./useGuidelineSheet";

export const GuidelineHeader = ({ title, onPressHide }: GuidelineProps & { title: string }) => (
  <HStack alignItems="center" justifyContent="space-between">
    <Typo role="heading" size="xl" weight="semibold">
      {title}
    </Typo>
    <ThemedIcon.Pressable
      role="button"
      accessibilityLabel="닫기"
      hitSlop={8}
      width={28}
      onPress={onPressHide}
    >
      <X />
    </ThemedIcon.Pressable>
  </HStack>
);
