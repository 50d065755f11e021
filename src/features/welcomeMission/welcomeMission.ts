import { useMutation, useQuery } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useEffect } from "react";
import { create } from "zustand";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { reloadMyProfile, useUserProfileStore } from "@/features/userProfile/myProfile";
import { ApiInstance } from "@/services/http/ApiInstance";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import type { WelcomeMissionReward } from "./records";

const postWelcomeMission = ({ step }: { step: number }) =>
  ApiInstance.Tavio.post<void>("/tutorials", { step });

export const postWelcomeMissionComplete = ({ completedStep }: { completedStep: number }) =>
  ApiInstance.Tavio.post<WelcomeMissionReward>(
    "/tutorials/v2/complete",
    { completedStep },
    // The same key for each retry, so that a step is paid once.
    { headers: { "Idempotency-Key": `welcome-mission-${completedStep}` } },
  );

const postWelcomeMissionStart = () => ApiInstance.Tavio.post<void>("/tutorials/start");

/** Call after anything that may have completed a step. Does nothing for users without the mission. */
async function updateMissionStatus() {
  const { userProfile } = useUserProfileStore.getState();
  if (!userProfile?.isNewbie || !userProfile.hasOnboarding) return;
  await reloadMyProfile();
  await rootQueryClient.invalidateQueries({ queryKey: etcQueryKeys.getWelcomeMissionStatus.queryKey });
}

export const useUpdateWelcomeMissionStatus = () => ({ updateMissionStatus });

type WelcomeMissionState = {
  /** "YYYY-MM-DD" of the fourth step's completion. The fifth step opens the next day. */
  mission4CompleteDate: string | null;
  setMission4CompleteDate: (date: string | null) => void;
};

export const useWelcomeMissionStore = create<WelcomeMissionState>()(
  typedPersist(
    (set) => ({
      mission4CompleteDate: null,
      setMission4CompleteDate: (mission4CompleteDate) => set({ mission4CompleteDate }),
    }),
    { name: STORAGE_KEY.WELCOME_MISSION_4_COMPLETE_DATE },
  ),
);

/** Only new users have the mission. */
export function useGetWelcomeMission() {
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile?.isNewbie === true);
  const { mission4CompleteDate, setMission4CompleteDate } = useWelcomeMissionStore();
  const query = useQuery({ ...etcQueryKeys.getWelcomeMissionStatus, enabled: isNewbie });

  const hasAttended = isNewbie && query.data?.currentStep === 4 && query.data.status === "COMPLETE";
  useEffect(() => {
    if (hasAttended && !mission4CompleteDate) setMission4CompleteDate(dayjs().format("YYYY-MM-DD"));
  }, [hasAttended, mission4CompleteDate, setMission4CompleteDate]);
  return query;
}

/** Reports a step that is completed by visiting a screen. */
export async function reportWelcomeMissionStep(report: { step: number }) {
  await postWelcomeMission(report);
  void updateMissionStatus();
}

export const usePostWelcomeMission = () => useMutation({ mutationFn: reportWelcomeMissionStep });

export function usePostWelcomeMissionStart() {
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postWelcomeMissionStart,
    // Returning the promise keeps the button loading until the first step is shown.
    onSuccess: updateMissionStatus,
    onError: handleErrorWithToast,
  });
}
