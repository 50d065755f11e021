import type { RefObject } from "react";
import type { SnackBottomSheetHandle } from "./SnackBottomSheetHost";

const snackBottomSheetRef: RefObject<SnackBottomSheetHandle | null> = { current: null };

/** The app's one snack sheet host is bound to it. */
export const getSnackBottomSheetRef = () => snackBottomSheetRef;
