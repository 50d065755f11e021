import { Alert } from "react-native";

/** The system's own message; with `onConfirm` a question that can be declined. */
export const systemAlert = (title: string, message: string, onConfirm?: () => void) =>
  Alert.alert(
    title,
    message,
    onConfirm && [
      { text: "취소", style: "cancel" },
      { text: "확인", onPress: onConfirm },
    ],
  );
