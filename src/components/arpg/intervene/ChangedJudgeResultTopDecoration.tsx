/*
 * A yellow disc with a four-pointed star whose sides curve inwards.
 */
import { Emblem } from "@/components/arpg/frames/Emblem";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";

export const ChangedJudgeResultTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.YELLOW}
    sign="M8 3.4Q8.8 6.8 12.2 7.6Q8.8 8.4 8 11.8Q7.2 8.4 3.8 7.6Q7.2 6.8 8 3.4Z"
  />
);
