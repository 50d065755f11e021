import { Typo } from "@/components/common/design/Typo";

/** A notice of the room. */
export const SystemMessage = ({ content }: { content: string }) => (
  <Typo size="xs" weight="medium" fontColor="lineGray3" textAlign="center" allowFontScaling>
    {content}
  </Typo>
);
