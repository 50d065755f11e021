/*
 * Shows three kinds of load failure, each with a way to try again: in place of the list, after its
 * last row, or as a pill over content that is already there. None of them loads anything; they
 * call `onRetry`, and the first two show its progress through `isRetrying`.
 */
import RotateCw from "lucide-react-native/icons/rotate-cw";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { shadows } from "@/components/common/design/tokens/scales";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = {
  onRetry: () => void;
  title?: string;
  /** Shows the retry in progress. */
  isRetrying?: boolean;
};

/** Replaces a list whose first load failed. */
export const ListFailure = ({ onRetry, title = "목록을 불러오지 못했어요", isRetrying }: Props) => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={12} pv={40} role="alert">
    <Typo size="sm" fontColor="mutedForeground" textAlign="center">
      {title}
    </Typo>
    <Button label="다시 시도" variant="secondary" size="small" loading={isRetrying} onPress={onRetry} />
  </VStack>
);

/**
 * The parent owns both: it starts the load and says whether it's still running.
 */
type NextPageFailureProps = { onRetry: () => void; isRetrying?: boolean };

/** Follows the last row when the next page failed to load. */
export const NextPageFailure = ({ onRetry, isRetrying = false }: NextPageFailureProps) => (
  <HStack alignItems="center" justifyContent="center" gap={12} pv={20} role="alert">
    <Typo size="sm" fontColor="mutedForeground">
      더 불러오지 못했어요
    </Typo>
    <Button label="다시 시도" variant="secondary" size="small" loading={isRetrying} onPress={onRetry} />
  </HStack>
);

/**
 * Absolute, so that showing or hiding the pill moves no rows. It sits 20 below the top of its
 * parent, and a radius of 18 on a height of 36 makes the ends round.
 */
const styles = StyleSheet.create({
  pill: {
    position: "absolute",
    top: 20,
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    borderWidth: 1,
    ...shadows.md,
  },
});

/** Covers the lower edge of a list that failed to refresh. */
export function RefreshFailure({ onRetry }: { onRetry: () => void }) {
  const { colors } = useColors();
  // The whole pill is the button; its label joins the message and the action, since the icon has
  // no text.
  return (
    <Pressable
      role="button"
      accessibilityLabel="새로운 내용을 불러오지 못했어요. 다시 시도"
      aria-live="polite"
      pressedEffect
      hitSlop={8}
      onPress={onRetry}
      style={[styles.pill, { backgroundColor: colors.popover, borderColor: colors.border }]}
    >
      <Typo size="sm" weight="medium">
        새로운 내용을 불러오지 못했어요
      </Typo>
      <ThemedIcon width={14} color="lineGray1">
        <RotateCw />
      </ThemedIcon>
    </Pressable>
  );
}
