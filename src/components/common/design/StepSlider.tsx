import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";
import { DefaultThumb } from "./slider/DefaultThumb";
import { DefaultTrack } from "./slider/DefaultTrack";
import { getAdjustableProps } from "./slider/getAdjustableProps";
import { SliderBase } from "./slider/SliderBase";
import { DefaultMarkers } from "./slider/StepMarkers";
import { useSharedProgress } from "./slider/useSharedProgress";

export type StepSliderProps = {
  /** At least two. */
  stepCount: number;
  step?: number;
  onStepChange?: (step: number) => void;
  renderMarker?: (marker: { step: number }) => ReactNode;
  accessibilityLabel?: string;
  /** What the step means, in words. */
  accessibilityValue?: string;
};

export const calculateProgress = (stepCount: number, step: number) => step / (stepCount - 1);

/** A slider with a few evenly spaced values. A finger that scrolls the page past it changes nothing. */
export function StepSlider({
  stepCount,
  step = 0,
  onStepChange,
  renderMarker,
  accessibilityLabel,
  accessibilityValue,
}: StepSliderProps) {
  const [progress, setProgress] = useSharedProgress(calculateProgress(stepCount, Math.round(step)));
  const isTouched = useRef(false);
  useEffect(() => {
    if (!isTouched.current) setProgress(calculateProgress(stepCount, step));
  }, [setProgress, stepCount, step]);

  const toStep = (place: number) => Math.round(place * (stepCount - 1));
  const report = (next: number) => {
    // A drag reports many places of one step.
    if (next !== step) onStepChange?.(next);
  };

  return (
    <View
      accessibilityLabel={accessibilityLabel}
      {...getAdjustableProps({ value: step, min: 0, max: stepCount - 1, step: 1, onValueChange: report })}
      aria-valuetext={accessibilityValue}
    >
      <SliderBase
        progress={progress}
        Thumb={<DefaultThumb />}
        Track={<DefaultTrack />}
        Markers={<DefaultMarkers step={stepCount} renderMarker={renderMarker} />}
        onTouchStart={() => {
          isTouched.current = true;
        }}
        onTouchMove={(place) => report(toStep(place))}
        onTouchEnd={(place) => {
          isTouched.current = false;
          const next = toStep(place);
          setProgress(calculateProgress(stepCount, next));
          report(next);
        }}
      />
    </View>
  );
}
