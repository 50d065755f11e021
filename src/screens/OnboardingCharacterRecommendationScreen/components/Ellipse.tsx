/*
 * Draws a row of round dots, one for each page, and gives the dot at currentIndex the focused
 * colour. It keeps no state, so the parent moves the highlight by passing a new index.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { ColorToken } from "@/components/common/design/tokens/colors";

type Props = ComponentProps<typeof HStack> & {
  length: number;
  currentIndex: number;
  color?: { default?: ColorToken; focused?: ColorToken };
  gap?: number;
  size?: number;
};

/** A dot for each page. */
export function Ellipse({ length, currentIndex, color = {}, gap = 8, size = 8, ...rest }: Props) {
  const { colors } = useColors();
  // The two colours fall back separately, so { default: "lineGray3" } still leaves the focused dot
  // brand. An index outside the row highlights nothing.
  const { default: plain = "primaryForeground", focused = "brand" } = color;
  return (
    <HStack gap={gap} {...rest}>
      {Array.from({ length }, (_, index) => (
        <View
          key={index}
          style={{
            width: size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: colors[index === currentIndex ? focused : plain],
          }}
        />
      ))}
    </HStack>
  );
}
