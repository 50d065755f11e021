/*
 * Shared options that fit the originals sheets to their content, without a grabber.
 */
import type { TrueSheetDescription } from "@/components/common/sheets/CustomScreenTrueSheet";

export const ORIGINALS_SHEET: TrueSheetDescription["trueSheetProps"] = { detents: ["auto"], grabber: false };
