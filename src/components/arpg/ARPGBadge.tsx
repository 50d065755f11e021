/*
 * Presets the shared Badge as a small grey label. Callers may override the picked props, but the
 * padding is fixed, since it comes after the spread and Props leaves it out.
 */
import type { ComponentProps } from "react";
import { Badge } from "@/components/content/Badge";

type BadgeProps = ComponentProps<typeof Badge>;
type Props = Partial<
  Pick<BadgeProps, "type" | "colorType" | "label" | "labelSize" | "labelLeading" | "labelWeight" | "style">
>;

export const ARPGBadge = ({
  type = "secondary",
  colorType = "gray",
  label = "",
  labelSize = "xs",
  labelLeading = "none",
  labelWeight = "medium",
  style,
}: Props) => (
  <Badge {...{ type, colorType, label, labelSize, labelLeading, labelWeight, style }} pv={2} ph={4} />
);
