import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { CustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ARPGGame } from "./components/ARPGGame";
import { ARPGMaintenanceProvider } from "./components/maintenance/ARPGMaintenanceProvider";

/** The key resets all state when the route's card changes. */
export default function ARPGGameScreen() {
  const { cardId = "", gameId = "", funnelId } = useRootRoute<"ARPGGameScreen">().params ?? {};
  return (
    <NetworkErrorBoundary key={`${gameId} ${cardId}`}>
      <ARPGMaintenanceProvider>
        <CustomScreenTrueSheet.Provider>
          <ARPGGame cardId={cardId} gameId={gameId} funnelId={funnelId} />
        </CustomScreenTrueSheet.Provider>
      </ARPGMaintenanceProvider>
    </NetworkErrorBoundary>
  );
}
