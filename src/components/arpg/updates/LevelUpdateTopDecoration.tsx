/*
 * Draws the yellow emblem of a level-up with Emblem: a filled eye shape, plus three thin strokes
 * above it as rays.
 */
import { Emblem } from "@/components/arpg/frames/Emblem";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";

export const LevelUpdateTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.YELLOW}
    sign="M3 8.7C4.6 6.5 6.2 5.7 8 5.7S11.4 6.5 13 8.7C11.4 10.9 9.8 11.7 8 11.7S4.6 10.9 3 8.7ZM8 6.7A2 2 0 1 0 8 10.7 2 2 0 1 0 8 6.7ZM8 7.7A1 1 0 1 1 8 9.7 1 1 0 1 1 8 7.7Z"
    lines="M8 2.6V4.1M5 3.3L5.6 4.6M11 3.3L10.4 4.6"
    lineWidth={0.9}
  />
);
