export { getContrastColor, getLuminance, hexToRgba, isLightColor, withOpacity } from "./colors";
export { ALIGN_MAP, buildLayoutStyle, JUSTIFY_MAP } from "./layout";
export { combineStyles, createStyleSheet, getInputBoxShadow } from "./styles";
