import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { usePatchARPGCharacterReroll } from "@/features/arpg/mutations";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useIapStore } from "@/features/wallet/useIapStore";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { ARPGCharacterRerollDialogView } from "./components/ARPGCharacterRerollDialogView";

/** Button and dialog to replace the character with a new random one. */
export function Reroll({ card, funnelId }: { card: ARPGCardParams; funnelId?: string }) {
  const { data } = useQuery(ARPGQueryKeys.getARPGCharacterCardInfo(card));
  const { mutate, isPending } = usePatchARPGCharacterReroll({ funnelId });
  const [isOpen, setIsOpen] = useState(false);
  const canPay = useCanPay();
  const close = () => {
    if (!isPending) setIsOpen(false);
  };

  function reroll() {
    if (canPay(ARPG_PEBBIT_COST.CHARCTER_REROLL)) return mutate(card);
    // The dialog would cover the store.
    setIsOpen(false);
    useIapStore.getState().showIapSheet();
  }

  return (
    <>
      <Button
        flex={1}
        variant="secondary"
        label="캐릭터 재생성"
        disabled={!data}
        onPress={() => setIsOpen(true)}
      />
      <LayerPortal isOpen={isOpen} onClose={close} fades>
        {data && (
          <ARPGCharacterRerollDialogView
            {...data}
            isRerollPending={isPending}
            onPressReroll={reroll}
            onPressClose={close}
          />
        )}
      </LayerPortal>
    </>
  );
}
