import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { ChatSettingsRow } from "./components/ChatSettingsRow";
import { GuestInvitation } from "./components/GuestInvitation";
import { Profile } from "./components/Profile";
import { SeriesRows } from "./components/SeriesRows";
import { SignOutButton } from "./components/SignOutButton";
import { ThemeChoice } from "./components/ThemeChoice";

export default function MyProfileScreen() {
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation title="MY" />
      {isSignedIn ? <Profile /> : <GuestInvitation />}
      {isSignedIn && <SeriesRows />}
      {isSignedIn && <ChatSettingsRow />}
      <ThemeChoice />
      {isSignedIn && <SignOutButton />}
    </ScreenLayout>
  );
}
