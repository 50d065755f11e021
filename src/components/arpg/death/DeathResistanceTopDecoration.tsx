/*
 * Draws the yellow emblem for a survived death check: four small diamonds laid over the ends of a
 * cross.
 */
import { Emblem } from "@/components/arpg/frames/Emblem";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";

export const DeathResistanceTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.YELLOW}
    sign="M8 2.5L9.5 4L8 5.5L6.5 4ZM8 9.7L9.5 11.2L8 12.7L6.5 11.2ZM4.4 6.1L5.9 7.6L4.4 9.1L2.9 7.6ZM11.6 6.1L13.1 7.6L11.6 9.1L10.1 7.6Z"
    lines="M8 4.8V10.4M5.2 7.6H10.8"
    lineWidth={1.3}
  />
);
