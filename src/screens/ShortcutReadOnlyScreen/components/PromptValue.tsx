/*
 * Shows the prompt in a box at least 129 high that grows with the text.
 */
import { Typo } from "@/components/common/design/Typo";
import { ValueBox } from "./ValueBox";

export const PromptValue = ({ value }: { value: string }) => (
  <ValueBox minHeight={129}>
    <Typo size="sm" leading="paragraph" fontColor="mutedForeground" flex={1}>
      {value}
    </Typo>
  </ValueBox>
);
