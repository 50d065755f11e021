import { useEffect } from "react";
import { useGetWelcomeMission, usePostWelcomeMission } from "@/features/welcomeMission/welcomeMission";

const STEP = 6;

/** Who opens these settings has done the last step of the welcome mission. */
export function useReportSettingsVisit() {
  const { data } = useGetWelcomeMission();
  const { mutate } = usePostWelcomeMission();
  const isAwaited = data?.currentStep === STEP && data.status !== "COMPLETE";
  useEffect(() => {
    if (isAwaited) mutate({ step: STEP });
  }, [isAwaited, mutate]);
}
