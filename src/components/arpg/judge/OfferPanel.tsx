/*
 * Provides the frame for a timed offer and the countdown pill shown in it. The panel stacks the
 * timer, the notice and the action buttons, and the timer only draws the values it is given.
 * Counting and expiry belong to the caller.
 */
import type { ReactNode } from "react";
import Svg, { Circle } from "react-native-svg";
import { ARPGChangeResultBubble } from "@/components/arpg/frames/bubbles";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_BUBBLE_COLOR, ARPG_COLOR } from "@/features/arpg/colors";

/**
 * Circumference for radius 20, about 125.66. It must follow RING.r, or the dash no longer covers
 * exactly one turn.
 */
const LENGTH = 2 * Math.PI * 20;
/**
 * With half the stroke the ring reaches from 27 to 73, which fits the view box of 24 to 76.
 */
const RING = { cx: 50, cy: 50, r: 20, strokeWidth: 6, fill: "none" };

/** Countdown with a ring. `progress` is the remaining time from 0 to 1. */
export function ARPGTimer({ progress, formattedTime }: { progress: number; formattedTime: string }) {
  // The red arc shows the time used up, because the dash is shifted back by LENGTH * progress: 1
  // hides it, 0.25 leaves three quarters red. The rotation by -90 degrees starts it at the top.
  const { colors } = useColors();
  return (
    <HStack
      alignItems="center"
      gap={6}
      height={32}
      ph={12}
      borderRadius={16}
      bgColor="primaryForeground"
      role="timer"
    >
      <Svg width={20} height={20} viewBox="24 24 52 52">
        <Circle {...RING} stroke={colors.secondary} />
        <Circle
          {...RING}
          stroke={ARPG_COLOR.CREATOR_RED}
          strokeDasharray={[LENGTH, LENGTH]}
          strokeDashoffset={LENGTH * progress}
          transform="rotate(-90 50 50)"
        />
      </Svg>
      <Typo size="sm" leading="none" weight="medium" style={{ fontVariant: ["tabular-nums"] }}>
        {formattedTime} 남음
      </Typo>
    </HStack>
  );
}

/**
 * Each notice entry becomes a line of its own.
 */
type Props = { timer: ReactNode; notice: string[]; children: ReactNode };

export const OfferPanel = ({ timer, notice, children }: Props) => (
  <ARPGChangeResultBubble color={ARPG_BUBBLE_COLOR.GRAY} bgColor="card">
    <VStack alignItems="center" gap={16} ph={16} pv={24}>
      {timer}
      <Typo size="sm" fontColor="lineGray1" textAlign="center">
        {notice.join("\n")}
      </Typo>
      <VStack alignSelf="stretch" gap={8}>
        {children}
      </VStack>
    </VStack>
  </ARPGChangeResultBubble>
);
