/*
 * Opens a sheet for reporting a series and submits what the reader chose there. Opening passes
 * through the session gate; submitting logs the event, waits for the mutation and then thanks the
 * reader with a toast.
 */
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import { useMutateStorySeriesReport } from "@/features/series/mutations";
import { STORY_SERIES_REPORT_ITEMS } from "@/features/series/seriesTables";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";

type Options = { seriesId: string; commonEventProps: EventProperties };

export function useReportSheet({ seriesId, commonEventProps }: Options) {
  const { show } = useCustomScreenTrueSheet();
  const toast = useToast();
  const { gateAction } = useGateAction();
  const { mutateAsync } = useMutateStorySeriesReport();

  // The log carries the reader's own text when there is one and the report type otherwise; the
  // mutation gets both.
  async function report(reportType: string, reportReason?: string) {
    Analytics.logEvent("click_series_character_modal_btn", {
      ...commonEventProps,
      btn_type: "submit",
      modal_type: "complain",
      report_contents: reportReason ?? reportType,
    });
    // A rejection is not caught here: it skips the toast and reaches the sheet through the promise
    // that onPressReport returns.
    await mutateAsync({ seriesId, reportType, reportReason });
    toast({ title: "신고를 제출했어요" });
  }
  // gateAction wraps the opening itself, so the gate comes before the sheet and not at the moment
  // of submitting.
  return {
    open: gateAction(
      () =>
        void show({
          Component: (
            <SimpleReportBottomSheet
              title="시리즈 신고"
              types={STORY_SERIES_REPORT_ITEMS}
              waitsForReport
              onPressReport={({ value }, text) => report(value, text)}
            />
          ),
          trueSheetProps: { detents: ["auto"], accessibilityLabel: "시리즈 신고" },
        }),
    ),
  };
}
