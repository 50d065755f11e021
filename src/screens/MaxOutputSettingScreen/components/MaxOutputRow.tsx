import { StepSlider } from "@/components/common/design/StepSlider";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ChatModel, MaxOutputMultiplier } from "@/features/chat/records";
import { MaxOutputValueProps, MaxOutputValues } from "@/features/storyChat/constants";
import { getLongestAnswer } from "@/lib/prices";
import { MaxOutputSettingView } from "./MaxOutputSettingView";

type Props = {
  model: ChatModel;
  multiplier: MaxOutputMultiplier;
  onChange: (multiplier: MaxOutputMultiplier) => void;
};

const getLabel = (step: number) => {
  const value = MaxOutputValues[step];
  return value && MaxOutputValueProps[value].label;
};

/** One chat mode's longest answer, with the slider that changes it. */
export function MaxOutputRow({ model, multiplier, onChange }: Props) {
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
