import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { UserProfile } from "./components/UserProfile";

export default function UserProfileScreen() {
  const { name, params } = useRootRoute<"UserProfileScreen">();
  const { zorliUid, initialTabKey } = params;
  return (
    <NetworkErrorBoundary>
      <ScreenLayout>
        <UserProfile key={zorliUid} screenName={name} zorliUid={zorliUid} initialTabKey={initialTabKey} />
      </ScreenLayout>
    </NetworkErrorBoundary>
  );
}
