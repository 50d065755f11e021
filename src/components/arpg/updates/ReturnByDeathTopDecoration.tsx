/*
 * Draws the red emblem of a character's return, a clock face, with Emblem.
 */
import { Emblem } from "@/components/arpg/frames/Emblem";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";

export const ReturnByDeathTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.RED}
    sign="M8 3A4.6 4.6 0 1 1 8 12.2A4.6 4.6 0 1 1 8 3ZM7.5 4.3V7.9L10.2 9.9L10.8 9.1L8.5 7.4V4.3Z"
  />
);
