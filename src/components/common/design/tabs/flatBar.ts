import { StyleSheet } from "react-native";

/** The pager's own bar has a colour and a shadow. */
export const { flatBar } = StyleSheet.create({
  flatBar: { backgroundColor: "transparent", elevation: 0, shadowOpacity: 0, boxShadow: "none" },
});
