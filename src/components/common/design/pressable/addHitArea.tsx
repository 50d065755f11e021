/*
 * Returns the children unchanged and ignores the slop.
 */
import type { Insets, PressableProps } from "react-native";

type Children = PressableProps["children"];

/** Native pressables support `hitSlop`. */
export const addHitArea = (children: Children, _slop?: Insets | null): Children => children;
