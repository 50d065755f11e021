/*
 * Shows a sheet that invites the user to enable pushes, possibly for a reward. showAlarmNudge is
 * the entry point: it loads the alarm settings, works out whether anything is left to enable, and
 * opens the sheet with that answer. The sheet logs its impression and presses, switches the pushes
 * on if needed and closes with a result. Back in showAlarmNudge, a dismissal is recorded for the
 * kind of nudge.
 */
import type { QueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { hasAllSwitches } from "@/features/notifications/alarmSettings";
import {
  ALARM_NUDGE_REWARD_CTA_LABEL,
  ALARM_NUDGE_REWARD_DESCRIPTION,
} from "@/features/notifications/nudges/getAlarmNudgeContent";
import type { AlarmNudgeSheet } from "@/features/notifications/nudges/records";
import { useAlarmNudgeStore } from "@/features/notifications/nudges/useAlarmNudgeStore";
import { useNotificationStore } from "@/features/notifications/permission";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { Analytics } from "@/services/analytics/Analytics";
import { useSwitchPushesOn } from "./useSwitchPushesOn";

/**
 * The disabled state is required here, so that the user can't leave by this button while the
 * switches are being changed.
 */
type LaterButtonProps = { label: string; disabled: boolean; onPress: () => void };

export const LaterButton = ({ label, disabled, onPress }: LaterButtonProps) => (
  <VStack.Pressable
    role="button"
    width="100%"
    height={44}
    alignItems="center"
    justifyContent="center"
    disabled={disabled}
    opacity={disabled ? 0.5 : 1}
    onPress={onPress}
  >
    <Typo size="sm" weight="medium" fontColor="lineGray2">
      {label}
    </Typo>
  </VStack.Pressable>
);

type Props = AlarmNudgeSheet & {
  /** Everything that the sheet offers is enabled, and there is no reward left. */
  isPushOn: boolean;
  /**
   * Called with "accepted" after consent and with no result from the later button; showAlarmNudge
   * looks at the outcome to decide what to record.
   */
  dismiss: (result?: string) => void;
};

/** Asks the user to enable pushes. If they are enabled, it only shows its message. */
export function AlarmNudgeBottomSheet({
  title,
  alarmOffDescription,
  alarmOnDescription = alarmOffDescription,
  imageUrl,
  detailSettings,
  expiredAt,
  canReceiveMarketingPushReward,
  dismissLabel = "닫기",
  impressionEventName,
  ctaClickEventName,
  eventParams,
  isPushOn,
  dismiss,
}: Props) {
  const { switchPushesOn, isPending } = useSwitchPushesOn({
    detail: detailSettings,
    withReward: canReceiveMarketingPushReward,
  });
  // An effect event reads the current name and parameters, which lets the effect below keep an
  // empty dependency list and log on mount rather than on each change of the props.
  const logImpression = useEffectEvent(() => Analytics.logEvent(impressionEventName, eventParams ?? {}));
  useEffect(() => logImpression(), []);

  const offer = canReceiveMarketingPushReward
    ? { description: ALARM_NUDGE_REWARD_DESCRIPTION, label: ALARM_NUDGE_REWARD_CTA_LABEL }
    : { description: alarmOffDescription, label: "알림 받기" };
  // isPushOn takes precedence over the offer. The description for enabled pushes defaults to the
  // other one, so a nudge with a single text shows it in both cases.
  const { description, label } = isPushOn ? { description: alarmOnDescription, label: "확인" } : offer;

  async function accept() {
    Analytics.logEvent(ctaClickEventName, eventParams ?? {});
    // With pushes already on, the check short-circuits and the sheet just closes. Otherwise it
    // closes only if switchPushesOn gives a truthy answer; after a falsy one it stays open, so the
    // user can try again or leave.
    if (isPushOn || (await switchPushesOn())) dismiss("accepted");
  }

  return (
    <VStack ph={20} pb={20} gap={16}>
      <VStack alignItems="center" gap={8} pt={SheetStyle.normal.pt} pb={SheetStyle.normal.pb}>
        <Image uri={imageUrl} width={100} height={80} />
        <Typo size="lg" leading="paragraph" weight="semibold" textAlign="center" role="heading">
          {title}
        </Typo>
        {expiredAt ? <Typo size="sm" fontColor="lineGray2">{`(${expiredAt}까지 사용 가능)`}</Typo> : null}
        <Typo size="base" leading="paragraph" fontColor="lineGray1" textAlign="center">
          {description}
        </Typo>
      </VStack>
      <VStack gap={8}>
        <Button label={label} size="large" loading={isPending} onPress={() => void accept()} />
        {isPushOn ? null : (
          <LaterButton label={dismissLabel} disabled={isPending} onPress={() => dismiss()} />
        )}
      </VStack>
    </VStack>
  );
}

/** Does nothing if the settings can't be loaded. */
export async function showAlarmNudge(queryClient: QueryClient, nudge: AlarmNudgeSheet) {
  // Cached settings are used without a request. A failed load becomes undefined, so that the nudge
  // is skipped quietly instead of rejecting the caller's promise.
  const settings = await queryClient.ensureQueryData(myQueryKeys.getAlarmSettings).catch(() => undefined);
  if (!settings) return;
  // All four conditions must hold. With an unclaimed reward the result is false even if each
  // switch is on, so the user still gets the offer; the same goes for a missing system permission
  // or a marketingPush that is null.
  const isPushOn =
    !nudge.canReceiveMarketingPushReward &&
    useNotificationStore.getState().hasPermission &&
    settings.basic.marketingPush !== null &&
    hasAllSwitches(settings, nudge.detailSettings);

  const result = await showSnackBottomSheet({
    showIndicator: false,
    // isPushOn is fixed when the sheet opens, so its text and buttons don't change over while the
    // pushes are being enabled.
    content: ({ dismiss }) => <AlarmNudgeBottomSheet {...nudge} isPushOn={isPushOn} dismiss={dismiss} />,
  });
  // Only turning down a real offer counts. Accepting, closing a sheet that merely showed its
  // message, or a nudge without a type leaves the store untouched.
  if (result !== "dismissed" || isPushOn || !nudge.nudgeType) return;
  useAlarmNudgeStore.getState().recordDismiss(nudge.nudgeType);
}
