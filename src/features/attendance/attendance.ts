import { focusManager, useMutation, useQuery } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";
import { megaTalkQueryKeys } from "@/features/wallet/balance";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import type { AttendanceStatus } from "@/features/wallet/records";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { AttendanceRecommendation, AttendanceResult } from "./records";

export const getAttendanceRecommendation = (gender: string) =>
  ApiInstance.Tavio.get<AttendanceRecommendation | null>("/stories/recommendations/attendance", {
    params: { gender },
  });

const postAttendance = () => ApiInstance.TavioCash.post<AttendanceResult>("/attendance");

const SEOUL_OFFSET_MS = 9 * 60 * 60 * 1000;

/** The UTC fields of this date are Seoul's local time. */
const getSeoulTime = () => new Date(Date.now() + SEOUL_OFFSET_MS);

/** In Seoul time. Before this hour, attendance is closed. */
const OPENING_HOUR = 6;

export function getAttendanceButtonText(status?: AttendanceStatus) {
  if (getSeoulTime().getUTCHours() < OPENING_HOUR) return "출석불가";
  return status === "ATTENDED" || status === "ATTENDED_BY_ANOTHER_ACCOUNT" ? "출석완료" : "출석하기";
}

/** Computed again when the app returns to the foreground, as the text depends on the time. */
export const useAttendanceButtonText = (status?: AttendanceStatus) =>
  useSyncExternalStore(focusManager.subscribe, () => getAttendanceButtonText(status));

type Reward = { quantity: number; title: string | null };

const DEFAULT_QUANTITY = 350;
const DEFAULT_REWARD: Reward = { quantity: DEFAULT_QUANTITY, title: null };

/** The reward on the attendance card. The feature flag overrides the server's amount. */
export function useDailyAttendancePebbitQuantity() {
  const { quantity } = useGetRewardPebbitQuantity("attendance");
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.ATTENDANCE_MISSION_PEBBIT_QUANTITY);
  if (!enabled) return { defaultQuantity: 0, isDifferentFromDefault: false, quantity, title: null };
  const reward = { ...DEFAULT_REWARD, ...jsonParseSafely<Partial<Reward>>(payload?.value) };
  return {
    ...reward,
    defaultQuantity: DEFAULT_QUANTITY,
    isDifferentFromDefault: reward.quantity !== DEFAULT_QUANTITY,
  };
}

export function useGetAttendance() {
  const { data, refetch } = useQuery(megaTalkQueryKeys.getAttendance);
  return { attendanceStatus: data?.attendanceStatus, refetch };
}

type Callbacks = {
  onSuccess?: (result: AttendanceResult) => void;
  onError?: (error: unknown) => void;
  onSettled?: () => void;
};

export function usePostAttendance({ onSuccess, onError, onSettled }: Callbacks = {}) {
  const { mutateAsync } = useMutation({
    mutationFn: postAttendance,
    // Callbacks may wait for the user, so they don't delay the mutation.
    onSuccess: (result) => void onSuccess?.(result),
    onError: (error) => void onError?.(error),
    onSettled: () => void onSettled?.(),
  });
  return { attend: () => mutateAsync() };
}
