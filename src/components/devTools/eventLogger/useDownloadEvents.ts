/*
 * Reads the events when called, converts them to CSV and passes the text on for sharing. Without
 * events it only shows a toast, and a failure is logged rather than thrown.
 */
import { useToast } from "@/components/common/popups/useToast";
import { shareFile } from "@/platform/share/shareFile";
import { useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { unionLogger } from "@/services/logging/unionLogger";
import { convertEventsToCSV } from "./eventsToCSV";

/** Shares all recorded events as a CSV file. */
export function useDownloadEvents() {
  const toast = useToast();
  return async function downloadEvents() {
    const { events } = useEventLoggerStore.getState();
    if (events.length === 0) {
      toast({ title: "저장할 이벤트가 없습니다" });
      return;
    }
    // Colons aren't allowed in file names on some systems. The time 10:20:30.456Z becomes
    // 10-20-30-456Z.
    const moment = new Date().toISOString().replaceAll(/[:.]/g, "-");
    try {
      await shareFile({
        name: `logger_events_${moment}.csv`,
        type: "text/csv",
        text: convertEventsToCSV(events),
      });
    } catch (error) {
      unionLogger.warn("[event logger] not shared", { error });
    }
  };
}
