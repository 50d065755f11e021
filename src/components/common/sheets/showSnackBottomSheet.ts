import { getSnackBottomSheetRef } from "./getSnackBottomSheetRef";
import type { SnackBottomSheetOptions } from "./SnackBottomSheetHost";

/** Shows a sheet from anywhere and gives its answer; "dismissed" when it closed without one. */
export const showSnackBottomSheet = async (options: SnackBottomSheetOptions): Promise<string> =>
  (await getSnackBottomSheetRef().current?.show(options)) ?? "dismissed";
