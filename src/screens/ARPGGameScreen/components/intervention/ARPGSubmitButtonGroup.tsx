/*
 * Offers the two ways to play a turn, each with its cost beside the label. The price shown and the
 * price in the spoken label come from the same constant, so they stay equal when a cost changes.
 * One disabled flag covers both buttons, because either of them starts a turn.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { getPriceLabel } from "@/lib/prices";

/**
 * Pressing intervene spends nothing here: the parent opens the text input first. Pressing watch
 * starts the turn directly.
 */
type Props = {
  onPressIntervention: () => void;
  onPressWatch: () => void;
  disabled?: boolean;
};

/**
 * The text takes a theme token and the icon a raw colour string, so a caller that changes one must
 * set a matching value for the other. With both left out, each uses its own default.
 */
const Cost = ({ value, color, iconColor }: { value: number; color?: ColorToken; iconColor?: string }) => (
  <HStack alignItems="center" gap={2}>
    <PebbitIcon width={16} height={16} color={iconColor} />
    <Typo size="sm" weight="medium" fontColor={color}>
      {value}
    </Typo>
  </HStack>
);

/** Buttons to intervene or to watch the next turn. */
export const ARPGSubmitButtonGroup = ({ onPressIntervention, onPressWatch, disabled = false }: Props) => (
  <HStack gap={8} ph={20} pv={12} borderTopWidth={1} borderTopColor="border">
    <Button
      flex={1}
      label="개입하기"
      accessibilityLabel={getPriceLabel("개입하기", ARPG_PEBBIT_COST.INTERVENE)}
      variant="brand"
      disabled={disabled}
      RightElement={<Cost value={ARPG_PEBBIT_COST.INTERVENE} color="whiteAllMode" iconColor="#FFFFFF" />}
      onPress={onPressIntervention}
    />
    <Button
      flex={1}
      label="지켜보기"
      accessibilityLabel={getPriceLabel("지켜보기", ARPG_PEBBIT_COST.WATCH)}
      variant="secondary"
      disabled={disabled}
      loading={false}
      RightElement={<Cost value={ARPG_PEBBIT_COST.WATCH} />}
      onPress={onPressWatch}
    />
  </HStack>
);
