import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { EditProfile } from "./components/EditProfile";
import { JoinParty } from "./components/JoinParty";

/** The profile that somebody has in one party: written to join it, or changed before it starts. */
export default function PartyChatUserFormScreen() {
  const { partyChatId, userPartyChatId } = useRootRoute<"PartyChatUserFormScreen">().params;
  return (
    <NetworkErrorBoundary>
      {userPartyChatId ? (
        <EditProfile partyChatId={partyChatId} userPartyChatId={userPartyChatId} />
      ) : (
        <JoinParty partyChatId={partyChatId} />
      )}
    </NetworkErrorBoundary>
  );
}
