/*
 * Turns a value between `min` and `max` into a progress from 0 to 1 for the slider, and the
 * progress of a touch back into a value.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { SliderBase } from "./slider/SliderBase";
import { DefaultThumb, DefaultTrack, getAdjustableProps, useSharedProgress } from "./slider/sliderParts";

export type LinearSliderProps = {
  value?: number;
  min?: number;
  max?: number;
  onValueChange?: (value: number) => void;
  accessibilityLabel?: string;
};

/** Ignores `value` updates during a drag, which would pull the thumb back. */
const ALIGN_WAIT_MS = 100;

/**
 * From 10 to 50, the value 20 gives 10 / 40 = 0.25. An empty range gives 0 instead of dividing by
 * zero; a value outside the range isn't clamped.
 */
const calculateProgress = (min: number, max: number, value: number) =>
  max === min ? 0 : (value - min) / (max - min);

export function LinearSlider({
  value = 0,
  min = 0,
  max = 1,
  onValueChange,
  accessibilityLabel,
}: LinearSliderProps) {
  const [progress, setProgress] = useSharedProgress(calculateProgress(min, max, value));
  const align = useDebouncedCallback(setProgress, [], ALIGN_WAIT_MS);
  useEffect(() => {
    align(calculateProgress(min, max, value));
  }, [align, min, max, value]);

  // The reverse: 0.25 from 10 to 50 reports 10 + 0.25 * 40 = 20, during the drag and again at its
  // end.
  const report = (next: number) => onValueChange?.(min + next * (max - min));
  return (
    <View accessibilityLabel={accessibilityLabel} {...getAdjustableProps({ value, min, max, onValueChange })}>
      <SliderBase
        progress={progress}
        Thumb={<DefaultThumb />}
        Track={<DefaultTrack />}
        onTouchMove={report}
        onTouchEnd={report}
      />
    </View>
  );
}

export default LinearSlider;
