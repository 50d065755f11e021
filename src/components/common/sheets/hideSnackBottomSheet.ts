/*
 * Passes the result to the bound host, or does nothing while the ref is null.
 */
import { getSnackBottomSheetRef } from "./getSnackBottomSheetRef";

export const hideSnackBottomSheet = (result?: string) => getSnackBottomSheetRef().current?.hide(result);
