/*
 * Binds the series log to the editor: buttons are logged with the edit page type, dialogs by their
 * answer, with the dialog's name as a property.
 */
import { useSeriesBuilderLog } from "@/components/series/builderParts";
import type { StorySeries } from "@/features/series/records";

type Button = "save" | "publish" | "image_upload" | "image_select_character";

export function useSeriesEditLog(series?: StorySeries) {
  const log = useSeriesBuilderLog(series);
  return {
    logButton: (button: Button) => log(button, { page_type: "edit" }),
    logDialog: (dialog: string, answer: "confirm" | "cancel") => log(answer, { modal_type: dialog }),
  };
}
