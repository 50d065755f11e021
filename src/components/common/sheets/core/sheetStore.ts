import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { createStore, type StoreApi } from "zustand";
import type { ThemeContextValue } from "@/components/common/design/theme/ThemeContext";
import type { SheetStop } from "./useSheetStyles";

export type SheetOptions = {
  content: ReactNode;
  /** Defaults to the app's theme. */
  theme?: ThemeContextValue | null;
  /** Accessible name; defaults to the first heading. */
  label?: string;
  /** Snap points in ascending order; defaults to the content's height. */
  stops?: readonly SheetStop[];
  /** Index of the first snap point. */
  startAt?: number;
  /** Limits the content's own height. */
  maxContentHeight?: number;
  /** The area above the content that can be dragged. */
  handle?: ReactNode;
  /** Renders the handle over the content. */
  hasFloatingHandle?: boolean;
  style?: StyleProp<ViewStyle>;
  backdropOpacity?: number;
  /** Replaces closing the sheet. */
  onPressBackdrop?: () => void;
  canSwipeAway?: boolean;
  /** False: only the content closes the sheet. */
  isDismissible?: boolean;
  /** Called with the index of each snap point reached. */
  onRest?: (stop: number) => void;
};

export type SheetState = {
  options: SheetOptions;
  /** Increases with each new content, which is then mounted again. */
  turn: number;
  stop: number;
  /** Index of the snap point reached; undefined while opening. */
  restedAt?: number;
  /** Undefined before the first layout. */
  contentHeight?: number;
  /** During a drag and the animation after it. */
  isHeld: boolean;
};

export type SheetStore = StoreApi<SheetState>;

export const createSheetStore = (options: SheetOptions): SheetStore =>
  createStore(() => ({ options, turn: 0, stop: options.startAt ?? 0, isHeld: false }));
