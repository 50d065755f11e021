import { useSetInitializeKeyboardListeners } from "@/components/common/layouts/useSetInitializeKeyboardListeners";
import { GuestStack } from "@/navigation/GuestStack";
import { RootNavigation } from "@/navigation/RootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Signing in and out swaps the navigators. */
export function AppContent() {
  useSetInitializeKeyboardListeners();
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return isSignedIn ? <RootNavigation /> : <GuestStack />;
}
