import dayjs from "dayjs";
import {
  ALARM_NUDGE_GLOBAL_COOLDOWN_HOURS,
  ALARM_NUDGE_MAX_DISMISS_COUNT,
  ALARM_NUDGE_TYPE_COOLDOWN_DAYS,
} from "./constants";
import { AlarmNudgeType } from "./records";
import { useAlarmNudgeStore } from "./useAlarmNudgeStore";

const addTo = (time: string | null | undefined, amount: number | null, unit: "hour" | "day") =>
  time && amount !== null ? dayjs(time).add(amount, unit).toISOString() : null;

/** Where each kind of nudge stands. */
export function getAlarmNudgeDebugInfo() {
  const { globalLastShownAt, typeStates, canShow } = useAlarmNudgeStore.getState();
  return {
    globalCooldownHours: ALARM_NUDGE_GLOBAL_COOLDOWN_HOURS,
    globalLastShownAt,
    globalNextAvailableAt: addTo(globalLastShownAt, ALARM_NUDGE_GLOBAL_COOLDOWN_HOURS, "hour"),
    maxDismissCount: ALARM_NUDGE_MAX_DISMISS_COUNT,
    types: Object.values(AlarmNudgeType).map((type) => {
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
