/*
 * Draws a small coloured label whose background and text colours are picked as a pair from one
 * table.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

const COLORS = {
  red: { background: "brandForeground", text: "destructive" },
  blue: { background: "blueForeground", text: "blue" },
  yellow: { background: "yellowForeground", text: "yellow" },
} as const;

export function ARPGResourceBadge({
  type = "red",
  label = "",
}: {
  /**
   * Derived from the table's keys, so a colour added to COLORS is accepted here at once. Left out,
   * it is red.
   */
  type?: keyof typeof COLORS;
  label?: string;
}) {
  const { background, text } = COLORS[type];
  return (
    <VStack ph={4} pv={2} borderRadius={4} bgColor={background}>
      <Typo size="xs" leading="none" weight="medium" fontColor={text}>
        {label}
      </Typo>
    </VStack>
  );
}
