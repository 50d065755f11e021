/*
 * Sits above the code-push wrapper, so the startup and keyboard hooks keep running while a
 * mandatory update replaces the navigators.
 */
import { useSetInitializeKeyboardListeners } from "@/components/common/layouts/useKeyboardStore";
import { GuestStack } from "@/navigation/GuestStack";
import { RootNavigation } from "@/navigation/RootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { CodePushProvider } from "./codePush/CodePushProvider";
import { useBootstrap } from "./startup/useBootstrap";

/** Signing in and out swaps the navigators. */
export function AppContent() {
  useBootstrap();
  useSetInitializeKeyboardListeners();
  // Selecting a boolean means edits to the signed-in user don't render this again; a change
  // between null and a user does.
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return (
    <CodePushProvider install={["mandatory", "optional"]}>
      {isSignedIn ? <RootNavigation /> : <GuestStack />}
    </CodePushProvider>
  );
}
