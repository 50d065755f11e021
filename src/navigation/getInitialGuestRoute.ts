import { useGuestLoginGateStore } from "@/services/session/useGuestLoginGateStore";

export function getInitialGuestRoute(): "BottomTabNavigator" | "LoginScreen" {
  const { hasLoggedInBefore, hasDismissedLoginGate } = useGuestLoginGateStore.getState();
  return !hasLoggedInBefore && hasDismissedLoginGate ? "BottomTabNavigator" : "LoginScreen";
}
