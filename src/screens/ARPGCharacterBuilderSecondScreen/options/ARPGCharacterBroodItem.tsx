/*
 * Draws a brood as an option row with its thumbnail and passive skill text, greyed when hidden.
 */
import { checkHiddenItem } from "@/features/arpg/rules";
import { type OptionItemProps, OptionRow } from "./OptionRow";

export const ARPGCharacterBroodItem = (props: OptionItemProps) => (
  <OptionRow
    {...props}
    hasPicture
    text={props.data.passiveSkillDescription}
    isHidden={checkHiddenItem("brood", props.data)}
  />
);
