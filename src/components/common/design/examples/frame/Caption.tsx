/*
 * Renders extra small text in the frame's description colour, medium weight unless the caller asks
 * for regular.
 */
import type { ReactNode } from "react";
import { Typo } from "@/components/common/design/Typo";
import { getFrameColors } from "./getFrameColors";

type Props = { children: ReactNode; isDark: boolean; weight?: "regular" | "medium" };

/** A small note above or below an example. */
export const Caption = ({ children, isDark, weight = "medium" }: Props) => (
  <Typo size="xs" weight={weight} style={{ color: getFrameColors(isDark).description }}>
    {children}
  </Typo>
);
