import { ScrollView } from "react-native";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { ChatSettingsRow } from "./components/ChatSettingsRow";
import { GuestInvitation } from "./components/GuestInvitation";
import { OwnSeries } from "./components/OwnSeries";
import { PreferenceRows } from "./components/PreferenceRows";
import { Profile } from "./components/Profile";
import { SeriesRows } from "./components/SeriesRows";
import { SettingsRows } from "./components/SettingsRows";

export default function MyProfileScreen() {
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);
  const isSignedIn = userId !== undefined;
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation title="MY" />
      <ScrollView>
        {isSignedIn ? <Profile /> : <GuestInvitation />}
        {isSignedIn && <SeriesRows />}
        {isSignedIn && <OwnSeries userId={userId} />}
        {isSignedIn && <ChatSettingsRow />}
        {isSignedIn && <PreferenceRows />}
        <SettingsRows isSignedIn={isSignedIn} />
      </ScrollView>
    </ScreenLayout>
  );
}
