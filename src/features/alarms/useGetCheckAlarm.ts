import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { alarmQueryKeys } from "./alarmQueryKeys";

/** Whether there are unread alarms; asked anew each time the screen comes to the front. */
export function useGetCheckAlarm(): boolean {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const isFocused = useIsScreenFocused();
  const { data, refetch } = useQuery({
    ...alarmQueryKeys.getCheckAlarm,
    enabled: isSignedIn,
  });
  useEffect(() => {
    if (isFocused && isSignedIn) void refetch();
  }, [isFocused, isSignedIn, refetch]);
  return isSignedIn && data === true;
}
