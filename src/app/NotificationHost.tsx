/*
 * Delays mounting the notification code until a user profile exists or three seconds have passed,
 * whichever comes first.
 */
import { useEffect, useState } from "react";
import { lateComponent } from "@/components/common/errors/lateComponent";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

const Notifications = lateComponent(() => import("./notifications/Notifications"));

const SETTLING_MS = 3000;

/** A guest's first screen has the connection to itself. */
export function NotificationHost() {
  const hasProfile = useUserProfileStore(({ userProfile }) => userProfile !== null);
  const [hasSettled, setHasSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasSettled(true), SETTLING_MS);
    return () => clearTimeout(timer);
  }, []);
  // Once settled it stays settled, so losing the profile later doesn't unmount the notifications.
  return hasProfile || hasSettled ? <Notifications /> : null;
}
