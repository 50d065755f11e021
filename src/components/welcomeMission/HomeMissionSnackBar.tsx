import { StyleSheet, View } from "react-native";
import { WelcomeMissionStatusSnackBar } from "./WelcomeMissionStatusSnackBar";

/** The first step is completed on the home. The fifth can be completed after returning to it. */
const STEPS = [1, 5];

const styles = StyleSheet.create({ bar: { position: "absolute", left: 0, right: 0, bottom: 0 } });

export default function HomeMissionSnackBar() {
  return (
    <View style={styles.bar}>
      <WelcomeMissionStatusSnackBar visibleSteps={STEPS} />
    </View>
  );
}
