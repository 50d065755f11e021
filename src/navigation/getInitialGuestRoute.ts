/*
 * Starts guests on the tabs only if they dismissed the login gate and never logged in before.
 */
import { useGuestLoginGateStore } from "@/services/session/guestStores";

export function getInitialGuestRoute(): "BottomTabNavigator" | "LoginScreen" {
  const { hasLoggedInBefore, hasDismissedLoginGate } = useGuestLoginGateStore.getState();
  return !hasLoggedInBefore && hasDismissedLoginGate ? "BottomTabNavigator" : "LoginScreen";
}
