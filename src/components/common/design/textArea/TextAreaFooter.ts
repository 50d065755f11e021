import { createTextAreaRow } from "./createTextAreaRow";
import { SPACING } from "./TextAreaContainer";

export const TextAreaFooter = createTextAreaRow("TextArea.Footer", "end", {
  paddingTop: SPACING.sm,
  paddingRight: SPACING.lg,
  paddingBottom: SPACING.xl,
  paddingLeft: SPACING.xl,
});
