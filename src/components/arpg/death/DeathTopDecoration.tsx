/*
 * Draws the gray death emblem: an arched stone on a base, with a cross cut out.
 */
import { Emblem } from "@/components/arpg/frames/Emblem";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";

export const DeathTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.GRAY}
    sign="M5 10V6A3 3 0 0 1 11 6V10ZM7.5 4.8V5.9H6.5V6.8H7.5V8.8H8.5V6.8H9.5V5.9H8.5V4.8ZM4 10.7H12V11.9H4Z"
  />
);
