/*
 * Lets a visitor give pebbits to the profile's owner and logs each stage. A press passes the gate,
 * opens the gift sheet, and the quantity chosen there starts the mutation. Success brings a toast
 * and an event, failure goes to the shared error handler, and balances are refreshed after either.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useGiftSheet } from "@/components/gifts/useGiftSheet";
import { useGateAction } from "@/features/session/useGateAction";
import { type ProfileDonation, postProfileDonation } from "@/features/userProfile/api";
import type { UserProfile } from "@/features/userProfile/records";
import { refreshBalances } from "@/features/wallet/balance";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { usePaidRequest } from "@/services/http/retry";

const SCREEN = { screen_name: "UserProfileScreen" };

/** Sends paid pebbits to the profile's owner. */
export function useDonateProfile({ userProfile }: { userProfile?: UserProfile }) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { gateAction } = useGateAction();
  const openGiftSheet = useGiftSheet();
  const name = { creator_name: userProfile?.nickname };
  // Properties given by the caller are spread last and therefore win over the common ones.
  const log = (event: string, properties: EventProperties = {}) =>
    Analytics.logEvent(event, {
      donation_type: "user",
      donation_user_id: userProfile?.userId,
      feature_name: "donation",
      service_detail: "pebbit",
      ...SCREEN,
      ...properties,
    });
  const sendPaid = usePaidRequest();
  const gift = useMutation({
    // The donation is passed to sendPaid as well as to the request itself, and the options that
    // sendPaid hands back must reach postProfileDonation.
    mutationFn: (donation: ProfileDonation) =>
      sendPaid(donation, (options) => postProfileDonation(donation, options)),
    onSuccess(_answer, { quantity }) {
      toast({ title: "선물이 완료되었어요!" });
      log("done_character_donation", { ...name, donation_count: quantity });
    },
    onError: handleErrorWithToast,
    // The void keeps the refresh from being awaited. A returned promise would hold the mutation
    // pending, and with it isGiving, until the balances had arrived.
    onSettled: () => void refreshBalances(queryClient),
  });

  const onPressDonate = gateAction(
    () => {
      // Without a loaded profile there is no recipient, and while a gift is on its way no second
      // sheet opens.
      if (!userProfile || gift.isPending) return;
      openGiftSheet({
        onOpen: (info) => log("expose_donation_modal", { ...name, ...info }),
        onAdd: (step) => log("click_donation_count_btn", step),
        onRecharge: () => log("click_donation_recharge_btn", name),
        onGive: (quantity) => gift.mutate({ userId: userProfile.userId, quantity }),
      });
    },
    { onAttempt: () => log("click_donation_btn") },
  );
  return { onPressDonate, isGiving: gift.isPending };
}
