import { StepSlider } from "@/components/common/design/StepSlider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";
import type { ChatModel, MaxOutputMultiplier } from "@/features/chat/records";
import { getLongestAnswer, OUTPUT_SCALE } from "@/lib/prices";

export const MaxOutputValues = ["default", "1.5x", "3x", "5x"] as const satisfies MaxOutputMultiplier[];

export const MaxOutputValueProps = {
  default: { label: "기본", multiply: OUTPUT_SCALE.default, step: 0 },
  "1.5x": { label: "1.5x", multiply: OUTPUT_SCALE["1.5x"], step: 1 },
  "3x": { label: "3x", multiply: OUTPUT_SCALE["3x"], step: 2 },
  "5x": { label: "5x", multiply: OUTPUT_SCALE["5x"], step: 3 },
} as const;

type MaxOutputSettingViewProps = {
  label: string;
  iconUrl: string;
  maxOutputToken: number;
  maxAdditionalPebbits: number;
  pebbitPer100Token: number;
};

/** Shows the maximum length and its price. */
const MaxOutputSettingView = ({
  label,
  iconUrl,
  maxOutputToken,
  maxAdditionalPebbits,
  pebbitPer100Token,
}: MaxOutputSettingViewProps) => (
  <HStack gap={8}>
    <VStack pt={4}>
      <Image uri={iconUrl} width={16} height={16} />
    </VStack>
    <VStack flex={1} gap={4}>
      <HStack alignItems="center" gap={4}>
        <Typo weight="semibold">{label}</Typo>
        <Typo size="sm" fontColor="lineGray2" numberOfLines={1} style={{ flex: 1 }}>
          {`(${maxOutputToken}토큰)`}
        </Typo>
        <Typo size="sm" fontColor="lineGray1">
          최대
        </Typo>
        <PebbitIcon width={14} height={14} />
        <Typo size="sm" weight="semibold">{`${maxAdditionalPebbits}개`}</Typo>
      </HStack>
      <Typo size="xs" fontColor="lineGray2">{`추가 100토큰 구간당 ${pebbitPer100Token}개`}</Typo>
    </VStack>
  </HStack>
);

type MaxOutputRowProps = {
  model: ChatModel;
  multiplier: MaxOutputMultiplier;
  onChange: (multiplier: MaxOutputMultiplier) => void;
};

const getLabel = (step: number) => {
  const value = MaxOutputValues[step];
  return value && MaxOutputValueProps[value].label;
};

export function MaxOutputRow({ model, multiplier, onChange }: MaxOutputRowProps) {
  const { name, assets, maxOutput } = model;
  const { label, step } = MaxOutputValueProps[multiplier];
  const { tokens, pebbits } = getLongestAnswer({ ...model, pebbitEvent: undefined }, multiplier);
  return (
    <VStack gap={16} pv={20}>
      <MaxOutputSettingView
        label={multiplier === "default" ? name : label}
        iconUrl={assets.icon.default}
        maxOutputToken={tokens}
        maxAdditionalPebbits={pebbits}
        pebbitPer100Token={maxOutput.pebbitPer100Token}
      />
      <StepSlider
        accessibilityLabel={`${name} 최대 출력량`}
        accessibilityValue={label}
        stepCount={MaxOutputValues.length}
        step={step}
        onStepChange={(next) => {
          const value = MaxOutputValues[next];
          if (value) onChange(value);
        }}
        renderMarker={(marker) => (
          <Typo size="xs" leading="none" fontColor="mutedForeground">
            {getLabel(marker.step)}
          </Typo>
        )}
      />
    </VStack>
  );
}
