/*
 * Renders a sort option's text, with heavier weight and stronger colour for the current one.
 */
import { Typo } from "@/components/common/design/Typo";

export const SortLabel = ({ label, isCurrent }: { label: string; isCurrent: boolean }) => (
  <Typo
    size="sm"
    weight={isCurrent ? "medium" : "regular"}
    fontColor={isCurrent ? "foreground" : "mutedForeground"}
  >
    {label}
  </Typo>
);
