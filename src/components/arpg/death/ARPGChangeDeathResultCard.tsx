/*
 * Shows the respawn and return buttons together with a notice and the countdown. It holds no
 * state: the remaining time and the pending choice come in as props, and presses go out through
 * the two callbacks. While a choice is pending both buttons are disabled, but only the chosen one
 * shows that it is loading.
 */
import { ARPGTimer } from "@/components/arpg/intervene/ARPGTimer";
import { OfferPanel } from "@/components/arpg/intervene/OfferPanel";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/PebbitIcon";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { nameWithPrice } from "@/lib/nameWithPrice";

export type DeathChoice = "respawn" | "return";

type Props = {
  /** Remaining time from 0 to 1. */
  progress: number;
  /**
   * Must describe the same moment as `progress`; the parent derives both from one number of
   * seconds.
   */
  formattedTime: string;
  /** The choice whose request is pending. */
  pending?: DeathChoice;
  onPressRespawn: () => void;
  onPressReturn: () => void;
};

/**
 * The five minutes are written out here, while the countdown runs on
 * `ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS`, so both have to change together.
 */
const NOTICE = ["5분이 지나면 캐릭터는", "모든 경험과 기억을 잃고 1 레벨로 회귀합니다."];

/** Choice between respawning and returning to level 1. */
export const ARPGChangeDeathResultCard = ({
  progress,
  formattedTime,
  pending,
  onPressRespawn,
  onPressReturn,
}: Props) => (
  <OfferPanel notice={NOTICE} timer={<ARPGTimer progress={progress} formattedTime={formattedTime} />}>
    <Button
      fullWidth
      variant="brand"
      label="부활"
      accessibilityLabel={nameWithPrice("부활", ARPG_PEBBIT_COST.RESPAWN)}
      loading={pending === "respawn"}
      disabled={pending !== undefined}
      RightElement={
        <HStack alignItems="center" gap={2}>
          <PebbitIcon width={16} height={16} color="#FFFFFF" />
          <Typo size="sm" leading="none" weight="medium" fontColor="whiteAllMode">
            {ARPG_PEBBIT_COST.RESPAWN}
          </Typo>
        </HStack>
      }
      onPress={onPressRespawn}
    />
    <Button
      fullWidth
      variant="secondary"
      label="회귀"
      loading={pending === "return"}
      disabled={pending !== undefined}
      onPress={onPressReturn}
    />
  </OfferPanel>
);
