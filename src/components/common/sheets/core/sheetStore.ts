import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { createStore, type StoreApi } from "zustand";
import type { ThemeContextValue } from "@/components/common/design/theme/ThemeContext";
import type { SheetStop } from "./useSheetStyles";

export type SheetOptions = {
  content: ReactNode;
  /** Left out, the app's theme. */
  theme?: ThemeContextValue | null;
  /** Read out when the sheet opens. Left out, its heading is. */
  label?: string;
  /** From the lowest up. Left out, the sheet is as high as its content. */
  stops?: readonly SheetStop[];
  /** The stop at which it opens. */
  startAt?: number;
  /** The most that the content's own height may ask for. */
  maxContentHeight?: number;
  /** The strip above the content by which the sheet is pulled. */
  handle?: ReactNode;
  /** The strip lies over the content instead. */
  hasFloatingHandle?: boolean;
  /** Background and corners. */
  style?: StyleProp<ViewStyle>;
  backdropOpacity?: number;
  /** Taken instead of closing the sheet. */
  onPressBackdrop?: () => void;
  canSwipeAway?: boolean;
  /** Off, only the sheet's own content closes it. */
  isDismissible?: boolean;
  /** Told of each stop at which the sheet comes to rest. */
  onRest?: (stop: number) => void;
};

export type SheetState = {
  options: SheetOptions;
  /** Each new content starts afresh. */
  turn: number;
  stop: number;
  /** Where it last came to rest; nowhere while it opens. */
  restedAt?: number;
  /** Unknown until it is laid out. */
  contentHeight?: number;
  /** Under a finger, or still on its way from there. */
  isHeld: boolean;
};

export type SheetStore = StoreApi<SheetState>;

export const createSheetStore = (options: SheetOptions): SheetStore =>
  createStore(() => ({ options, turn: 0, stop: options.startAt ?? 0, isHeld: false }));
