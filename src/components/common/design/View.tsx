/*
 * Turns layout and spacing props into a style and passes the remaining props to React Native's own
 * view.
 */
import { memo, type ReactNode, type Ref } from "react";
import { View as PlatformView, type ViewProps as PlatformViewProps } from "react-native";
import { useLayoutStyle } from "./hooks/useLayoutStyle";
import { type LayoutProps, omitLayoutProps } from "./utils/layout";
import type { SpacingProps } from "./utils/resolvers";

export type ViewProps = PlatformViewProps &
  LayoutProps &
  SpacingProps & { children?: ReactNode; ref?: Ref<PlatformView> };

/** A container with layout, border, background and size as token props. */
export const View = memo(function View({ style, ...props }: ViewProps) {
  const layoutStyle = useLayoutStyle(props);
  // The caller's style stands last and wins: `padding: 10` beats `p="spacing-4"`.
  return <PlatformView {...omitLayoutProps(props)} style={style ? [layoutStyle, style] : layoutStyle} />;
});

export default View;
