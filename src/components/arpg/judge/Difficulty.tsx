/*
 * Prints a name followed by its difficulty in brackets, left empty when none is given.
 */
import { Typo } from "@/components/common/design/Typo";

export const Difficulty = ({ name, difficulty = "" }: { name: string; difficulty?: string }) => (
  <Typo weight="medium">
    {name}{" "}
    <Typo weight="medium" fontColor="lineGray1">
      [난이도: {difficulty}]
    </Typo>
  </Typo>
);
