import { StyleSheet } from "react-native";
import { IconButton, type IconButtonProps } from "@/components/common/design/IconButton";

type Props = Required<Pick<IconButtonProps, "icon" | "accessibilityLabel" | "onPress">>;

const SIDE = 52;

const styles = StyleSheet.create({
  button: { position: "absolute", right: 20, bottom: 8, width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
});

/** Floats over a tab of `TabbedPage` while that is in front. */
export const TabbedPageButton = (props: Props) => (
  <IconButton {...props} size="large" variant="primary" style={styles.button} />
);
