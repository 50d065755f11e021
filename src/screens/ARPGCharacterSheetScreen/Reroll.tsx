import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { useOnePress } from "@/components/common/hooks/useOnePress";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { getRerollPath } from "@/features/arpg/api/patchARPGCharacterReroll";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { usePatchARPGCharacterReroll } from "@/features/arpg/sheet/usePatchARPGCharacterReroll";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useIapStore } from "@/features/wallet/useIapStore";
import { ARPG_PEBBIT_COST } from "@/lib/arpg/constants";
import { useOrderState } from "@/services/http/orders";
import { ARPGCharacterRerollDialogView } from "./components/ARPGCharacterRerollDialogView";

/** Makes another character of the same name. */
export function Reroll({ card, funnelId }: { card: ARPGCardParams; funnelId?: string }) {
  const { data } = useQuery(ARPGQueryKeys.getARPGCharacterCardInfo(card));
  const { mutateAsync, isPending } = usePatchARPGCharacterReroll({ funnelId });
  const isLate = useOrderState(getRerollPath(card)) === "late";
  const [isOpen, setIsOpen] = useState(false);
  // Nobody has to wait for it here.
  if (isOpen && isLate) setIsOpen(false);
  const canPay = useCanPay();
  const pressOnce = useOnePress();
  const close = () => {
    if (!isPending) setIsOpen(false);
  };

  function sell() {
    // The store would open behind the question.
    setIsOpen(false);
    useIapStore.getState().showIapSheet();
  }
  const reroll = () =>
    pressOnce(async () => {
      if (await canPay(ARPG_PEBBIT_COST.CHARCTER_REROLL)) await mutateAsync(card).catch(() => {});
      else sell();
    });

  return (
    <>
      <Button
        flex={1}
        variant="secondary"
        label="캐릭터 재생성"
        disabled={!data}
        loading={isLate}
        onPress={() => setIsOpen(true)}
      />
      <LayerPortal isOpen={isOpen} onClose={close} fades>
        {data && (
          <ARPGCharacterRerollDialogView
            {...data}
            isRerollPending={isPending}
            onPressReroll={() => void reroll()}
            onPressClose={close}
          />
        )}
      </LayerPortal>
    </>
  );
}
