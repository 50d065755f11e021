/*
 * Connects notifications to the app without drawing anything. Listeners run for as long as it is
 * mounted, permission and character notifications wait for a user profile, and nudge requests
 * arrive through a store that is emptied as they are shown.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { showAlarmNudge } from "@/components/notifications/AlarmNudgeBottomSheet";
import { CharacterPushNotification } from "@/features/notifications/CharacterPushNotification";
import { useAlarmNudgeRequestStore } from "@/features/notifications/nudges/openAlarmNudge";
import { useNotificationPermission } from "@/features/notifications/permission";
import { useNotificationListener } from "@/features/notifications/useNotificationListener";
import { useUserProfileStore } from "@/features/userProfile/myProfile";

export default function Notifications() {
  const queryClient = useQueryClient();
  const userProfile = useUserProfileStore((state) => state.userProfile);
  const { request, setRequest } = useAlarmNudgeRequestStore();
  const { addOnMessageListener, addOnNotificationOpenedAppListener, getInitialNotification } =
    useNotificationListener();
  const { checkPermission, requestPermission } = useNotificationPermission();

  // If one of these functions changes identity, both listeners are removed and added again, and
  // the initial notification is queried once more.
  useEffect(() => {
    const unsubscribers = [addOnMessageListener(), addOnNotificationOpenedAppListener()];
    void getInitialNotification();
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe();
    };
  }, [addOnMessageListener, addOnNotificationOpenedAppListener, getInitialNotification]);

  // As an effect event it can use the latest permission functions without making them dependencies
  // that restart the effect below.
  const askForPermission = useEffectEvent(() => {
    void requestPermission();
    void checkPermission();
  });
  useEffect(() => {
    if (!userProfile) return;
    askForPermission();
    // What start returns serves as the cleanup, run when the profile changes or the component
    // unmounts.
    return CharacterPushNotification.start(queryClient);
  }, [userProfile, queryClient]);

  useEffect(() => {
    if (!request) return;
    // Taking the request out of the store first keeps a remount from showing the same nudge twice;
    // the run that follows sees null and stops.
    setRequest(null);
    void showAlarmNudge(queryClient, request);
  }, [request, setRequest, queryClient]);
  return null;
}
