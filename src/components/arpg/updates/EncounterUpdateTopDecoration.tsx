/*
 * Draws the yellow emblem of a cleared encounter, a crown above a bar, with Emblem.
 */
import { Emblem } from "@/components/arpg/frames/Emblem";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";

export const EncounterUpdateTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.YELLOW}
    sign="M3.6 4.7L5.8 6.4L8 3.3L10.2 6.4L12.4 4.7L11.7 9.4H4.3ZM8 6.2L7 7.5L8 8.8L9 7.5ZM4.3 10.3H11.7V11.5H4.3Z"
  />
);
