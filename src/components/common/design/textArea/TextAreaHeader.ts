import { createTextAreaRow } from "./createTextAreaRow";
import { SPACING } from "./TextAreaContainer";

export const TextAreaHeader = createTextAreaRow("TextArea.Header", "center", {
  paddingTop: SPACING.xl,
  paddingRight: SPACING.xl,
  paddingBottom: SPACING.xs,
  paddingLeft: SPACING.xl,
});
