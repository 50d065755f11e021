/*
 * Draws a class as an option row with its description and no picture.
 */
import { checkHiddenItem } from "@/features/arpg/rules";
import { type OptionItemProps, OptionRow } from "./OptionRow";

export const ARPGCharacterClassItem = (props: OptionItemProps) => (
  <OptionRow {...props} text={props.data.description} isHidden={checkHiddenItem("class", props.data)} />
);
