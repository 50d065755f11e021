export { useTheme } from "@/components/common/design/theme/ThemeContext";
export { resolveColorValue } from "@/components/common/design/utils/resolveColorValue";
export { mergeStyles } from "@/components/common/design/utils/styles";
export { useColors } from "./useColors";
export { useSpacing } from "./useSpacing";
export { useSpacingStyle } from "./useSpacingStyle";
export { useTypography } from "./useTypography";
export { useTypographyStyle } from "./useTypographyStyle";
