/*
 * Lays out an offer inside a grey result bubble: the timer on top, the notice below it, and the
 * buttons passed as children stretched over the full width.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";
import { ARPGChangeResultBubble } from "./ARPGChangeResultBubble";

/**
 * Each entry of `notice` becomes a line of its own in one centred text.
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
