import type { RefObject } from "react";
import type { View } from "react-native";
import type { Point } from "@/components/common/layers/anchor/records";

/** Phones hold a finger instead. */
export function useContextMenuEvent(_view: RefObject<View | null>, _open: (point: Point) => boolean) {}
