/*
 * Wraps the report request in a mutation that combines the fixed subject, given to the hook, with
 * the form's data, given on submit, and shows a toast for either outcome.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { postPartyChatReports } from "@/features/partyChat/api/postPartyChatReports";
import type { PartyChatReport } from "@/features/partyChat/records";
import type { ReportData } from "@/features/userActions/records";

type Subject = Pick<PartyChatReport, "partyChatId" | "targetUserId"> & { kind: PartyChatReport["type"] };

/** Reports a party, or one of its members. */
export function useReportPartyChat({ kind, partyChatId, targetUserId }: Subject) {
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // `reportType` is added again after the spread because it needs a cast to the API's type.
    // Nothing is checked at run time, so the form must be given valid types.
    mutationFn: ({ reportType, ...report }: ReportData) =>
      postPartyChatReports({
        partyChatId,
        targetUserId,
        type: kind,
        ...report,
        reportType: reportType as PartyChatReport["reportType"],
      }),
    onSuccess: () => toast({ title: "신고가 접수되었어요" }),
    onError: handleErrorWithToast,
  });
}
