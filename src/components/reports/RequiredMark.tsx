import { Typo } from "@/components/common/design/Typo";

/** Behind the name of a field that can't stay empty. */
export const RequiredMark = () => (
  <Typo size="sm" weight="medium" fontColor="brandStroke" accessibilityLabel="필수">
    {" *"}
  </Typo>
);
