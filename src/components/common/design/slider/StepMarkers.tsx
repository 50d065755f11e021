/*
 * Places a caller-drawn marker at each step of a slider, spaced by the movable length read from
 * the slider's context.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSlider } from "./SliderBase";

type Props = { step?: number; renderMarker?: (marker: { step: number }) => ReactNode };

const styles = StyleSheet.create({
  row: { height: 16, marginTop: 6 },
  marker: { position: "absolute", alignItems: "center" },
});

/** A label under each step, centred under where the thumb stands on it. */
export function DefaultMarkers({ renderMarker, step: count = 1 }: Props) {
  const { moveableLength } = useSlider();
  // Two steps are the fewest with a gap between them, so this also keeps the division below from
  // dividing by zero.
  if (count < 2 || !renderMarker || moveableLength <= 0) return null;
  // With a length of 200 and 5 steps a cell is 50 wide: step 0 starts at -25 and step 4 at 175,
  // which centres them on 0 and 200.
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
