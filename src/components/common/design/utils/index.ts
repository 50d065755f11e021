export { getContrastColor, getLuminance, hexToRgba, isLightColor, withOpacity } from "./colors";
export { getInputBoxShadow } from "./getInputBoxShadow";
export { ALIGN_MAP, buildLayoutStyle, JUSTIFY_MAP } from "./layout";
export { combineStyles, createStyleSheet } from "./styles";
