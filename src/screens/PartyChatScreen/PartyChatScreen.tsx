/*
 * Wires up a party chat room from the route's parameters. The providers nest in order: data
 * outermost, then the snapshot gate, the socket and the actions, so the inner ones can draw on
 * those around them.
 */
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { PartyChat, PartyChatSnapshotForceUpdateGate } from "@/components/partyChat/PartyChat";
import { PartyChatActionProvider } from "@/features/partyChat/PartyChatActionProvider";
import { PartyChatDataProvider } from "@/features/partyChat/PartyChatDataProvider";
import { PartyChatSocketProvider } from "@/features/partyChat/PartyChatSocketProvider";
import { useRootRoute } from "@/services/navigation/useRootRoute";

export default function PartyChatScreen() {
  const { userPartyChatId, funnelId } = useRootRoute<"PartyChatScreen">().params;
  // The key remounts the whole tree for another userPartyChatId, so no error or provider state of
  // one room carries over to the next.
  return (
    <NetworkErrorBoundary key={userPartyChatId}>
      <PartyChatDataProvider userPartyChatId={userPartyChatId} funnelId={funnelId}>
        <PartyChatSnapshotForceUpdateGate>
          <PartyChatSocketProvider>
            <PartyChatActionProvider>
              <PartyChat />
            </PartyChatActionProvider>
          </PartyChatSocketProvider>
        </PartyChatSnapshotForceUpdateGate>
      </PartyChatDataProvider>
    </NetworkErrorBoundary>
  );
}
