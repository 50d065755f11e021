/*
 * Reduces a chat mode's style to the colours of one theme. Modes of the older kind are first
 * brought into the V3 shape, so the colours are resolved in a single place.
 */
import type { ChatModel, ChatModelV2 } from "@/features/chat/records";
import { type ColorScheme, resolveThemeColor } from "./resolveThemeColor";

export type ResolvedModelStyle = {
  assets: ChatModel["assets"];
  styleProperties: {
    bubbleColor?: string;
    mainColor?: string;
    gradientStyle?: { startColor?: string; endColor?: string };
  };
};

export function resolveV3Model(
  { assets, styleProperties }: Pick<ChatModel, "assets" | "styleProperties">,
  scheme: ColorScheme,
): ResolvedModelStyle {
  // The default object lets a mode without style properties keep its assets, with undefined
  // colours.
  const { bubbleColor, mainColor, gradientStyle } = styleProperties ?? {};
  return {
    assets,
    styleProperties: {
      bubbleColor: resolveThemeColor(bubbleColor, scheme),
      mainColor: resolveThemeColor(mainColor, scheme),
      gradientStyle: gradientStyle && {
        startColor: resolveThemeColor(gradientStyle.startColor, scheme),
        endColor: resolveThemeColor(gradientStyle.endColor, scheme),
      },
    },
  };
}

export function resolveV2Model(
  { styleProperties, assets, icon, roundIcon }: ChatModelV2,
  scheme: ColorScheme,
): ResolvedModelStyle | undefined {
  if (!styleProperties) return undefined;
  // The separate icons stand in only when `assets` is null or undefined; the two sources are never
  // mixed.
  const icons = assets ?? { icon: { default: icon, round: roundIcon } };
  return resolveV3Model({ assets: icons, styleProperties }, scheme);
}
