import { useEffect, useEffectEvent } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import {
  ALARM_NUDGE_REWARD_CTA_LABEL,
  ALARM_NUDGE_REWARD_DESCRIPTION,
} from "@/features/notifications/nudges/getAlarmNudgeContent";
import type { AlarmNudgeSheet } from "@/features/notifications/nudges/records";
import { Analytics } from "@/services/analytics/Analytics";
import { LaterButton } from "./LaterButton";
import { useSwitchPushesOn } from "./useSwitchPushesOn";

type Props = AlarmNudgeSheet & {
  /** All that it would switch on is on already, and nothing is left to be earned by it. */
  isPushOn: boolean;
  dismiss: (result?: string) => void;
};

/** Invites to switch pushes on, or just tells the good news to who has them on. */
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
  const logImpression = useEffectEvent(() => Analytics.logEvent(impressionEventName, eventParams ?? {}));
  useEffect(() => logImpression(), []);

  const offer = canReceiveMarketingPushReward
    ? { description: ALARM_NUDGE_REWARD_DESCRIPTION, label: ALARM_NUDGE_REWARD_CTA_LABEL }
    : { description: alarmOffDescription, label: "알림 받기" };
  const { description, label } = isPushOn ? { description: alarmOnDescription, label: "확인" } : offer;

  async function accept() {
    Analytics.logEvent(ctaClickEventName, eventParams ?? {});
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
