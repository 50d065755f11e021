import { useState } from "react";
import type { FanficConsent } from "@/features/myContent/records";

export type FanficConsentRequest = {
  storyId: string;
  sourceSeriesId: string;
  onConfirm: (consent: FanficConsent) => void;
};

/** Holds back the publishing of a fan fiction until its author has agreed. The latest request counts. */
export function useFanficConsentGate() {
  const [pending, setPending] = useState<FanficConsentRequest>();
  return {
    pending,
    visible: pending !== undefined,
    request: setPending as (request: FanficConsentRequest) => void,
    handleConfirm() {
      if (!pending) return;
      setPending(undefined);
      pending.onConfirm({ consented: true, isFanfic: true, sourceSeriesId: pending.sourceSeriesId });
    },
    handleDismiss: () => setPending(undefined),
  };
}
