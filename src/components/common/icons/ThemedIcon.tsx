import { cloneElement, isValidElement, type ReactNode } from "react";
import type { PressableProps } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import type { ColorValue } from "@/components/common/design/utils/colors";

type IconProps = { color?: string; width?: number; height?: number };

export type ThemedIconProps = {
  /** A single icon. */
  children?: ReactNode;
  color?: ColorValue;
  width?: number;
  height?: number;
};

const DEFAULT_SIZE = 20;

/** Sets colour and size of the icon given as its child. */
function Icon({ children, color, width, height }: ThemedIconProps) {
  const { resolveColor } = useColors();
  if (!isValidElement<IconProps>(children)) return null;
  return cloneElement(children, {
    color: resolveColor(color || "primary"),
    width: width ?? height ?? DEFAULT_SIZE,
    height: height ?? width ?? DEFAULT_SIZE,
  });
}

function PressableIcon({
  children,
  color,
  width,
  height,
  ...props
}: ThemedIconProps & Omit<PressableProps, "children">) {
  return (
    <Pressable {...props}>
      <Icon color={color} width={width} height={height}>
        {children}
      </Icon>
    </Pressable>
  );
}

export const ThemedIcon = Object.assign(Icon, { Pressable: PressableIcon });
