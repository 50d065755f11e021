/*
 * Opens the welcome nudge after checking that its parameters are complete, since the nudge needs
 * all three while the caller may lack some.
 */
import { openAlarmNudge } from "@/features/notifications/nudges/openAlarmNudge";
import { AlarmNudgeType } from "@/features/notifications/nudges/records";

type Welcome = { expiredAt?: string; nickname?: string; quantity?: number };

/** Tells of the welcome pebbits, when there are any. */
export function offerWelcomePebbits({ expiredAt, nickname, quantity = 0 }: Welcome) {
  // A missing quantity defaults to 0 and stops here, as does an empty nickname.
  if (!expiredAt || !nickname || quantity <= 0) return;
  openAlarmNudge({
    type: AlarmNudgeType.WELCOME_PEBBIT,
    params: { expiredAt, nickname, quantity },
    impressionEventName: "imp_welcome_pebbit_modal",
    ctaClickEventName: "click_welcome_pebbit_modal_btn",
    eventParams: { service_detail: "chat" },
  });
}
