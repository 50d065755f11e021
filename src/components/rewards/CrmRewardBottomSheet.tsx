/*
 * Shows a reward message with a picture, its expiry and one button. The texts come from the
 * reward's `popupConfig`, and the button does nothing but call `onClose`, so whoever opens the
 * sheet decides what follows.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import type { CrmReward } from "@/features/rewards/records";
import { ALARM_NUDGE_URL } from "@/services/links/images";

/**
 * `expiredAt` is put into the sentence unchanged, so the caller must pass it already formatted for
 * reading.
 */
type Props = Pick<CrmReward, "popupConfig"> & { expiredAt: string; onClose: () => void };

export function CrmRewardBottomSheet({ expiredAt, popupConfig, onClose }: Props) {
  // The button's label is part of the configuration too, so it can differ from reward to reward.
  const { title, body, buttonText } = popupConfig;
  return (
    <VStack ph={20} pb={20} gap={12}>
      <VStack alignItems="center" gap={8} pt={SheetStyle.normal.pt} pb={SheetStyle.normal.pb}>
        <Image uri={ALARM_NUDGE_URL.WELCOME_PEBBIT} width={100} height={80} />
        <Typo size="lg" weight="semibold" textAlign="center" role="heading">
          {title}
        </Typo>
        <Typo size="sm" fontColor="lineGray2">{`(${expiredAt}까지 사용 가능)`}</Typo>
        <Typo size="md" leading="paragraph" fontColor="lineGray1" textAlign="center">
          {body}
        </Typo>
      </VStack>
      <Button label={buttonText} size="large" onPress={onClose} />
    </VStack>
  );
}
