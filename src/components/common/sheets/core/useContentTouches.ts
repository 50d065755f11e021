import type { RefObject } from "react";
import type { View } from "react-native";
import type { SheetMotion } from "@/components/common/sheets/core/createSheetMotion";

/** Native lists report their scroll offset themselves. */
export function useContentTouches(_content: RefObject<View | null>, _motion: SheetMotion) {}
