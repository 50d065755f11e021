import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { createStore, type StoreApi } from "zustand";
import type { ThemeContextValue } from "@/components/common/design/theme/ThemeContext";
import type { SnapPoint } from "./useSheetStyles";

export type SheetOptions = {
  content: ReactNode;
  /** Defaults to the app's theme. */
  theme?: ThemeContextValue | null;
  /** Accessible name; defaults to the first heading. */
  label?: string;
  /** Snap points in ascending order; defaults to the content's height. */
  snapPoints?: readonly SnapPoint[];
  /** Index of the first snap point. */
  initialIndex?: number;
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
  onSnap?: (snapIndex: number) => void;
};

export type SheetState = {
  options: SheetOptions;
  /** Increases with each new content, which is then mounted again. */
  contentId: number;
  snapIndex: number;
  /** Index of the snap point reached; undefined while opening. */
  settledIndex?: number;
  /** Undefined before the first layout. */
  contentHeight?: number;
  /** During a drag and the animation after it. */
  isDragged: boolean;
};

export type SheetStore = StoreApi<SheetState>;

export const createSheetStore = (options: SheetOptions): SheetStore =>
  createStore(() => ({ options, contentId: 0, snapIndex: options.initialIndex ?? 0, isDragged: false }));
