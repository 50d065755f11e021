import type { RefObject } from "react";
import type { View } from "react-native";
import type { Point } from "@/components/common/layers/anchor/records";

/** Phones use a long press. */
export function useContextMenuEvent(_view: RefObject<View | null>, _open: (point: Point) => boolean) {}
