import { ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";

/** Gradient props of `ARPGGradientCard`. */
export const getGradients = (color: keyof typeof ARPG_GRADIENT_COLORS) => ({
  outerGradientColors: ARPG_GRADIENT_COLORS[color].OUTER,
  innerGradientColors: ARPG_GRADIENT_COLORS[color].INNER,
  lineGradientColors: ARPG_GRADIENT_COLORS[color].LINE,
});
