/*
 * Builds a slider over whole steps on top of `SliderBase`, which works in positions from 0 to 1.
 * Steps are turned into progress and positions back into steps. A drag reports a step when it
 * differs from the current `step`, and the release snaps the thumb to the nearest one. Between
 * touches, the `step` prop moves the thumb.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { SliderBase, useSlider } from "./slider/SliderBase";
import { DefaultThumb, DefaultTrack, getAdjustableProps, useSharedProgress } from "./slider/sliderParts";

type Props = { step?: number; renderMarker?: (marker: { step: number }) => ReactNode };

const styles = StyleSheet.create({
  row: { height: 16, marginTop: 6 },
  marker: { position: "absolute", alignItems: "center" },
});

/** A label under each step. */
function DefaultMarkers({ renderMarker, step: count = 1 }: Props) {
  const { moveableLength } = useSlider();
  // A single step would make the next line divide by zero, and without a length there is nowhere
  // to place the labels.
  if (count < 2 || !renderMarker || moveableLength <= 0) return null;
  // The distance between two steps. With 5 steps over 200 it is 50: step 0 starts at -25 and step
  // 4 at 175, so their centres lie at 0 and 200.
  const width = moveableLength / (count - 1);
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, step) => (
        <View key={step} style={[styles.marker, { width, left: (step - 0.5) * width }]}>
          {renderMarker({ step })}
        </View>
      ))}
    </View>
  );
}

export type StepSliderProps = {
  /** At least two. */
  stepCount: number;
  step?: number;
  onStepChange?: (step: number) => void;
  renderMarker?: (marker: { step: number }) => ReactNode;
  accessibilityLabel?: string;
  /** The current step in words, for screen readers. */
  accessibilityValue?: string;
};

/**
 * Step 2 of 5 steps gives 2 / 4 = 0.5.
 */
export const calculateProgress = (stepCount: number, step: number) => step / (stepCount - 1);

/** A slider with evenly spaced steps. Vertical scrolling over it doesn't change the value. */
export function StepSlider({
  stepCount,
  step = 0,
  onStepChange,
  renderMarker,
  accessibilityLabel,
  accessibilityValue,
}: StepSliderProps) {
  const [progress, setProgress] = useSharedProgress(calculateProgress(stepCount, Math.round(step)));
  // While set, the effect below leaves the thumb where the finger has it, though the parent's
  // `step` changes during the drag.
  const isTouched = useRef(false);
  useEffect(() => {
    if (!isTouched.current) setProgress(calculateProgress(stepCount, step));
  }, [setProgress, stepCount, step]);

  // With 5 steps, position 0.6 gives 2.4 and so step 2.
  const toStep = (position: number) => Math.round(position * (stepCount - 1));
  const report = (next: number) => {
    // A drag reports many positions within one step.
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
        onTouchMove={(position) => report(toStep(position))}
        onTouchEnd={(position) => {
          isTouched.current = false;
          const next = toStep(position);
          // Needed even when the step is unchanged: the effect doesn't run then, and the thumb
          // would stay between two steps.
          setProgress(calculateProgress(stepCount, next));
          report(next);
        }}
      />
    </View>
  );
}
