import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { GuestMyProfileContent } from "./components/GuestMyProfileContent";
import { LoggedInMyProfileContent } from "./components/LoggedInMyProfileContent";

export default function MyProfileScreen() {
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  return isGuest ? <GuestMyProfileContent /> : <LoggedInMyProfileContent />;
}
