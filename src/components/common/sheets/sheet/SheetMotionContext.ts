import { createContext } from "react";
import type { SheetMotion } from "./createSheetMotion";

/** For the lists in a sheet, which share its gesture. */
export const SheetMotionContext = createContext<SheetMotion | null>(null);
