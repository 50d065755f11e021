import { Typo } from "@/components/common/design/Typo";

/** Many empty lines say no more than one, and would push all other words off the screen. */
const closeGaps = (text: string) => text.replace(/\n\s*\n/g, "\n\n");

/** Talk among the members: plain text, whatever marks it holds. */
export const UserTalkText = ({ content }: { content: string }) => (
  <Typo size="md" leading="paragraph" fontColor="lineGray1" allowFontScaling>
    {closeGaps(content)}
  </Typo>
);
