import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { usePatchARPGCharacterReroll } from "@/features/arpg/sheet/usePatchARPGCharacterReroll";
import { useGetPebbitInfo } from "@/features/wallet/useGetPebbitInfo";
import { useIapStore } from "@/features/wallet/useIapStore";
import { ARPG_PEBBIT_COST } from "@/lib/arpg/constants";
import { ARPGCharacterRerollDialogView } from "./components/ARPGCharacterRerollDialogView";

/** Makes another character of the same name. */
export function Reroll({ card, funnelId }: { card: ARPGCardParams; funnelId?: string }) {
  const { data } = useQuery(ARPGQueryKeys.getARPGCharacterCardInfo(card));
  const { mutate, isPending } = usePatchARPGCharacterReroll({ funnelId });
  const [isOpen, setIsOpen] = useState(false);
  const balance = useGetPebbitInfo();
  const close = () => {
    if (!isPending) setIsOpen(false);
  };

  function sell() {
    // The store would open behind the question.
    setIsOpen(false);
    useIapStore.getState().showIapSheet();
  }
  function reroll() {
    // A balance that isn't known yet is for the server to judge.
    if (!balance.isPending && balance.quantity < ARPG_PEBBIT_COST.CHARCTER_REROLL) return sell();
    mutate(card);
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
