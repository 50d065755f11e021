/*
 * Shows a finished element, an icon drawn square, or nothing. `??` skips only null and undefined,
 * so `false` as `element` hides the icon.
 */
import type { ReactNode } from "react";
import type { IconComponent } from "./IconComponent";

type Props = { element?: ReactNode; icon?: IconComponent; size: number; color: string };

/** `element` wins over `icon`. */
export const IconSlot = ({ element, icon: Icon, size, color }: Props) =>
  element ?? (Icon ? <Icon width={size} height={size} color={color} /> : null);
