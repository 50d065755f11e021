import type { RefObject } from "react";
import type { View } from "react-native";
import type { SheetMotion } from "@/components/common/sheets/core/createSheetMotion";

/** On phones the lists themselves tell the sheet how far they are scrolled. */
export function useContentTouches(_content: RefObject<View | null>, _motion: SheetMotion) {}
