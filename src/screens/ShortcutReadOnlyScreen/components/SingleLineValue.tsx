/*
 * Shows a value in a box 40 high, cutting longer text to one line.
 */
import { Typo } from "@/components/common/design/Typo";
import { ValueBox } from "./ValueBox";

export const SingleLineValue = ({ value }: { value: string }) => (
  <ValueBox height={40}>
    <Typo size="sm" leading="paragraph" fontColor="mutedForeground" numberOfLines={1} flex={1}>
      {value}
    </Typo>
  </ValueBox>
);
