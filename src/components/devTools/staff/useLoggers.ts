/*
 * Gives both loggers an enabled flag and a press handler over two separate stores. Turning one on
 * turns the other off, but turning it off leaves the other unchanged.
 */
import { isStaffEmail } from "@/lib/isStaffEmail";
import { useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { useApiLoggerStore } from "@/services/http/useApiLoggerStore";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Switch = { isEnabled: boolean; setIsEnabled: (isEnabled: boolean) => void };

/** Enables one logger at a time. */
const toggle = (own: Switch, other: Switch) => {
  own.setIsEnabled(!own.isEnabled);
  // `own` is the snapshot from before the change, so false means that this logger has just been
  // enabled.
  if (!own.isEnabled) other.setIsEnabled(false);
};

export function useEventLogger() {
  return {
    isEnabled: useEventLoggerStore((state) => state.isEnabled),
    isZorliEmail: useCurrentUserStore(({ currentUser }) => isStaffEmail(currentUser?.email)),
    onPressToggle: () => toggle(useEventLoggerStore.getState(), useApiLoggerStore.getState()),
  };
}

export function useApiLogger() {
  return {
    isEnabled: useApiLoggerStore((state) => state.isEnabled),
    onPressToggle: () => toggle(useApiLoggerStore.getState(), useEventLoggerStore.getState()),
  };
}
