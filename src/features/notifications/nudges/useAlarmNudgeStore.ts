/*
 * Decides whether a nudge may be shown, from a persisted record of earlier showings and
 * dismissals. canShow reads one timestamp shared by all types, plus a timestamp and a dismiss
 * count for the type asked about. It changes nothing itself: the limits take effect only through
 * recordShow and recordDismiss. The resets clear parts of the same record, and
 * getAlarmNudgeDebugInfo reads it outside React.
 */
import dayjs from "dayjs";
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import { AlarmNudgeType } from "./records";

/**
 * Null means that the type has no cooldown of its own; the global cooldown and the dismiss limit
 * still apply to it.
 */
const ALARM_NUDGE_TYPE_COOLDOWN_DAYS: Record<AlarmNudgeType, number | null> = {
  appLaunch: 15,
  attendancePebbit: 7,
  follow: 7,
  tasteRecommendation: 7,
  welcomePebbit: null,
};
const ALARM_NUDGE_GLOBAL_COOLDOWN_HOURS = 24;
const ALARM_NUDGE_MAX_DISMISS_COUNT = 3;

export type AlarmNudgeTypeState = { lastShownAt: string | null; dismissCount: number };

type AlarmNudgeState = {
  globalLastShownAt: string | null;
  typeStates: Partial<Record<AlarmNudgeType, AlarmNudgeTypeState>>;
  canShow: (type: AlarmNudgeType) => boolean;
  recordShow: (type: AlarmNudgeType) => void;
  recordDismiss: (type: AlarmNudgeType) => void;
  resetAll: () => void;
  resetDismissCount: (type: AlarmNudgeType) => void;
  resetDismissCounts: () => void;
  resetLastShownAt: () => void;
  resetType: (type: AlarmNudgeType) => void;
};

const INITIAL_TYPE_STATE: AlarmNudgeTypeState = { lastShownAt: null, dismissCount: 0 };

/** When each nudge was shown on this device. Not reset on logout. */
export const useAlarmNudgeStore = create<AlarmNudgeState>()(
  typedPersist(
    (set, get) => {
      // A type without a record starts from INITIAL_TYPE_STATE, so a first dismissal stores a
      // dismissCount of 1 and a lastShownAt of null.
      const change = (type: AlarmNudgeType, next: (state: AlarmNudgeTypeState) => AlarmNudgeTypeState) =>
        set(({ typeStates }) => ({
          typeStates: { ...typeStates, [type]: next(typeStates[type] ?? INITIAL_TYPE_STATE) },
        }));
      // Touches only types that already have a record; the others read as initial anyway.
      const changeAll = (part: Partial<AlarmNudgeTypeState>) =>
        set(({ typeStates }) => ({
          typeStates: Object.fromEntries(
            Object.entries(typeStates).map(([type, state]) => [type, { ...state, ...part }]),
          ),
        }));
      return {
        globalLastShownAt: null,
        typeStates: {},
        canShow(type) {
          const { globalLastShownAt, typeStates } = get();
          const { lastShownAt, dismissCount } = typeStates[type] ?? INITIAL_TYPE_STATE;
          const days = ALARM_NUDGE_TYPE_COOLDOWN_DAYS[type];
          // diff drops the fraction: 23 hours and 59 minutes count as 23 and still block, while a
          // full 24 hours don't. A showing of one type holds back the others too.
          const hasRecent =
            globalLastShownAt !== null &&
            dayjs().diff(globalLastShownAt, "hour") < ALARM_NUDGE_GLOBAL_COOLDOWN_HOURS;
          // An appLaunch nudge shown 14.9 days ago counts as 14 days, which is below 15, so it
          // stays blocked.
          const isCoolingDown =
            days !== null && lastShownAt !== null && dayjs().diff(lastShownAt, "day") < days;
          return !hasRecent && !isCoolingDown && dismissCount < ALARM_NUDGE_MAX_DISMISS_COUNT;
        },
        // Both timestamps get the same instant. The dismiss count stays, since showing and
        // dismissing are recorded separately.
        recordShow(type) {
          const now = new Date().toISOString();
          set({ globalLastShownAt: now });
          change(type, (state) => ({ ...state, lastShownAt: now }));
        },
        recordDismiss: (type) =>
          change(type, (state) => ({ ...state, dismissCount: state.dismissCount + 1 })),
        resetAll: () => set({ globalLastShownAt: null, typeStates: {} }),
        // The check keeps a reset from creating a record for a type that has none.
        resetDismissCount(type) {
          if (get().typeStates[type]) change(type, (state) => ({ ...state, dismissCount: 0 }));
        },
        resetDismissCounts: () => changeAll({ dismissCount: 0 }),
        resetLastShownAt() {
          set({ globalLastShownAt: null });
          changeAll({ lastShownAt: null });
        },
        // Takes the type's key out of the map. globalLastShownAt stays, so the global cooldown may
        // still block the type.
        resetType: (type) => set(({ typeStates: { [type]: _state, ...typeStates } }) => ({ typeStates })),
      };
    },
    { name: STORAGE_KEY.ALARM_NUDGE },
  ),
);

/**
 * Null when there was no showing or there is no cooldown to add.
 */
const addTo = (time: string | null | undefined, amount: number | null, unit: "hour" | "day") =>
  time && amount !== null ? dayjs(time).add(amount, unit).toISOString() : null;

/** Cooldown state of every nudge, for the debug screen. */
export function getAlarmNudgeDebugInfo() {
  const { globalLastShownAt, typeStates, canShow } = useAlarmNudgeStore.getState();
  return {
    globalCooldownHours: ALARM_NUDGE_GLOBAL_COOLDOWN_HOURS,
    globalLastShownAt,
    globalNextAvailableAt: addTo(globalLastShownAt, ALARM_NUDGE_GLOBAL_COOLDOWN_HOURS, "hour"),
    maxDismissCount: ALARM_NUDGE_MAX_DISMISS_COUNT,
    types: Object.values(AlarmNudgeType).map((type) => {
      // The defaults cover types without a record.
      const { lastShownAt = null, dismissCount = 0 } = typeStates[type] ?? {};
      const cooldownDays = ALARM_NUDGE_TYPE_COOLDOWN_DAYS[type];
      return {
        type,
        canShow: canShow(type),
        cooldownDays,
        dismissCount,
        isPermanentlyBlocked: dismissCount >= ALARM_NUDGE_MAX_DISMISS_COUNT,
        lastShownAt,
        nextAvailableAt: addTo(lastShownAt, cooldownDays, "day"),
      };
    }),
  };
}
