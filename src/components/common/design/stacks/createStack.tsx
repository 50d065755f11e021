import type { ReactNode, Ref } from "react";
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { addHitArea } from "@/components/common/design/pressable/addHitArea";
import { getRoleProps } from "@/components/common/design/pressable/getRoleProps";
import { toInsets } from "@/components/common/design/pressable/toInsets";
import { splitStackProps } from "./splitStackProps";
import { type StackStyleProps, useStackStyle } from "./useStackStyle";

type Common = StackStyleProps & { children?: ReactNode; style?: StyleProp<ViewStyle>; ref?: Ref<View> };
export type StackProps = Common & Omit<ViewProps, keyof Common>;
export type PressableStackProps = Common & Omit<PressableProps, keyof Common>;

/** `VStack` and `HStack` differ in their direction only. */
export function createStack(direction: "column" | "row") {
  function Stack({ children, style, ...props }: StackProps) {
    const stackStyle = useStackStyle(props, direction, style);
    return (
      <View {...splitStackProps(props).view} style={stackStyle}>
        {children}
      </View>
    );
  }

  function PressableStack({ children, style, ...props }: PressableStackProps) {
    const stackStyle = useStackStyle(props, direction, style);
    return (
      <Pressable {...getRoleProps(props)} {...splitStackProps(props).view} style={stackStyle}>
        {addHitArea(children, toInsets(props.hitSlop))}
      </Pressable>
    );
  }

  return Object.assign(Stack, { Pressable: PressableStack });
}
