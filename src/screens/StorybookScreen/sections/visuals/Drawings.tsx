/*
 * Displays drawn components side by side: checkboxes, a progress ring, gradients and skeletons.
 * The three sized checkboxes share one flag and so change together, while a fourth has fixed
 * props. The ring's progress sits in a Reanimated shared value, which the button animates without
 * re-rendering this component.
 */
import { useState } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { CircleCheckbox } from "@/components/common/visuals/CircleCheckbox";
import { getColorWithOpacity } from "@/components/common/visuals/getColorWithOpacity";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { ProgressCircle } from "@/components/common/visuals/ProgressCircle";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { Specimen } from "../Specimen";

const SIZES = ["small", "medium", "large"] as const;
const box = { width: 64, height: 48, borderRadius: 8 };

export function Drawings() {
  const { colors } = useColors();
  const [isChecked, setChecked] = useState(true);
  const progress = useSharedValue(0.25);
  // Runs from the brand colour to the same colour at opacity 0, so the gradient fades out instead
  // of blending into another hue.
  const fade = [colors.brand, getColorWithOpacity(colors.brand, 0)];
  const onChange = () => setChecked(!isChecked);
  return (
    <>
      <Specimen title="CircleCheckbox">
        {SIZES.map((size) => (
          <CircleCheckbox
            key={size}
            size={size}
            checked={isChecked}
            onPress={onChange}
            accessibilityLabel={size}
          />
        ))}
        <CircleCheckbox checked disabled accessibilityLabel="disabled" />
      </Specimen>
      <Specimen title="ProgressCircle">
        <ProgressCircle size={32} width={2} color={colors.brand} progress={progress} />
        <Button
          label="채우기"
          size="small"
          variant="outline"
          onPress={() => {
            // Chooses the target from the value at the moment of the press: 0.25 animates to 1,
            // and 1 goes back to 0.25. A press in the middle of an animation is decided by the
            // halfway mark, so 0.6 turns back while exactly 0.5 goes on to 1.
            progress.value = withTiming(progress.value > 0.5 ? 0.25 : 1);
          }}
        />
      </Specimen>
      <Specimen title="LinearGradient">
        <LinearGradient colors={fade} style={box} />
        <LinearGradient colors={fade} angle={0} style={box} />
        <LinearGradient colors={fade} angle={45} style={box} />
      </Specimen>
      <Specimen title="ShimmerSkeleton" column>
        <ShimmerSkeleton width={240} height={48} />
        <ShimmerSkeleton width={120} />
      </Specimen>
    </>
  );
}
