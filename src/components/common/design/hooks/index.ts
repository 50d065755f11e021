export { useTheme } from "@/components/common/design/theme/ThemeContext";
export { resolveColorValue } from "@/components/common/design/utils/colors";
export { mergeStyles } from "@/components/common/design/utils/styles";
export { useColors } from "./useColors";
export { useSpacing, useSpacingStyle } from "./useSpacingStyle";
export { useTypography, useTypographyStyle } from "./useTypographyStyle";
