import { Typo } from "@/components/common/design/Typo";

/** Talk among the members: plain text, whatever marks it holds. */
export const UserTalkText = ({ content }: { content: string }) => (
  <Typo size="md" leading="paragraph" fontColor="lineGray3" allowFontScaling>
    {content}
  </Typo>
);
