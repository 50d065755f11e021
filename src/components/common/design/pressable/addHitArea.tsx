import type { Insets, PressableProps } from "react-native";

type Children = PressableProps["children"];

/** Phones widen the touch area themselves. */
export const addHitArea = (children: Children, _slop?: Insets | null): Children => children;
