import { Typo } from "@/components/common/design/Typo";

/** Follows the label of a required field. */
export const RequiredMark = () => (
  <Typo size="sm" weight="medium" fontColor="brandStroke" accessibilityLabel="필수">
    {" *"}
  </Typo>
);
