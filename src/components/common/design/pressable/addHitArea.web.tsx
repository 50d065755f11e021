import { type Insets, type PressableProps, View } from "react-native";

type Children = PressableProps["children"];

/** React Native Web ignores `hitSlop`, so an invisible child extends the press area. */
export function addHitArea(children: Children, slop?: Insets | null): Children {
  if (!slop) return children;
  const { top = 0, bottom = 0, left = 0, right = 0 } = slop;
  const area = (
    <View style={{ position: "absolute", top: -top, bottom: -bottom, left: -left, right: -right }} />
  );
  return (state) => (
    <>
      {area}
      {typeof children === "function" ? children(state) : children}
    </>
  );
}
