/*
 * Draws an image in a box of the given size and border, or just the box when `uri` is missing,
 * null or empty. The border colour is a token that is looked up in the theme's colours.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { CachedImage } from "@/platform/CachedImage";

export type ImageProps = {
  uri?: string | null;
  width: number;
  height: number;
  borderRadius?: number;
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  borderBottomLeftRadius?: number;
  borderBottomRightRadius?: number;
  borderWidth?: number;
  borderColor?: ColorToken;
  accessibilityLabel?: string;
};

/** An image of a fixed size. Without `uri` its space stays empty. */
export function Image({
  uri,
  width,
  height,
  borderRadius = 0,
  borderWidth = 0,
  borderColor = "border",
  accessibilityLabel,
  ...corners
}: ImageProps) {
  const { colors } = useColors();
  const box = { width, height, borderRadius, borderWidth, borderColor: colors[borderColor] };
  // The radii of single corners are gathered in `corners` and reach only the image below; this
  // empty box has the uniform `borderRadius` alone.
  if (!uri) return <VStack style={box} />;
  return <CachedImage uri={uri} accessibilityLabel={accessibilityLabel} style={{ ...box, ...corners }} />;
}
