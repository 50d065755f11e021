/*
 * Wraps the two buttons of a native alert in a promise: true for the second, false for the first.
 */
import { Alert } from "react-native";

export const askSystemQuestion = (title: string) =>
  new Promise<boolean>((resolve) => {
    Alert.alert(title, undefined, [
      { text: "허용 안 함", onPress: () => resolve(false) },
      { text: "허용", onPress: () => resolve(true) },
    ]);
  });
