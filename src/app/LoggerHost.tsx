/*
 * Mounts each logging panel while its store's flag is on, independently of the other. The panels'
 * code is imported when one first renders, so a session with both flags off never loads it from
 * here.
 */
import { lazy, Suspense } from "react";
import { useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { useApiLoggerStore } from "@/services/http/apiLogger";

const EventLogger = lazy(() => import("@/components/devTools/EventLoggerNavigation"));
const ApiLogger = lazy(() => import("@/components/devTools/ApiLoggerNavigation"));

/** The makers' panels below the app. */
export function LoggerHost() {
  const isLoggingEvents = useEventLoggerStore((state) => state.isEnabled);
  const isLoggingRequests = useApiLoggerStore((state) => state.isEnabled);
  return (
    <Suspense>
      {isLoggingEvents && <EventLogger />}
      {isLoggingRequests && <ApiLogger />}
    </Suspense>
  );
}
