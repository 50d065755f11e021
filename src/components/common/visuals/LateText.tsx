import { View } from "react-native";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { ShimmerSkeleton } from "./ShimmerSkeleton";

type Props = Omit<TypoProps, "children"> & { children?: string; barWidth?: number };

/** A grey bar until the text comes: what isn't known yet is never told as nothing. */
export function LateText({ children, barWidth = 48, ...typo }: Props) {
  if (children !== undefined) return <Typo {...typo}>{children}</Typo>;
  const { size = "base", leading = "paragraph", flex } = typo;
  const { fontSize = 0, lineHeight = fontSize } = getTypoStyle(size, leading, "regular");
  return (
    <View style={{ flex, height: lineHeight, justifyContent: "center" }}>
      <ShimmerSkeleton width={barWidth} height={fontSize} borderRadius={6} />
    </View>
  );
}
