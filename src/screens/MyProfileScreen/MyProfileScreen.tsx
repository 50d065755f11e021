import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { GuestMyProfileContent } from "./components/GuestMyProfileContent";
import { LoggedInMyProfileContent } from "./components/LoggedInMyProfileContent";

export default function MyProfileScreen() {
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);
  return userId === undefined ? <GuestMyProfileContent /> : <LoggedInMyProfileContent userId={userId} />;
}
