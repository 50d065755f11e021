import { Typo } from "@/components/common/design/Typo";

/** The question over something that has to be chosen. */
export const RequiredTitle = ({ title }: { title: string }) => (
  <Typo weight="medium" fontColor="foreground" accessibilityRole="header">
    {title}
    <Typo weight="medium" fontColor="brandStroke">
      {" *"}
    </Typo>
  </Typo>
);
