import { Typo } from "@/components/common/design/Typo";
import Markdown from "@/components/common/markdown/Markdown";
import { fanficGuideline } from "@/components/story/cards/fanficGuideline";
import { Collapsable } from "./Collapsable";
import { DescriptionMarkdownRenderer } from "./DescriptionMarkdownRenderer";

/** The author's long words on a work. */
export const ContentDetailDescription = ({ text, genreType }: { text: string; genreType?: string }) => (
  <Collapsable
    header={
      <Typo size="lg" weight="semibold" role="heading">
        상세 설명
      </Typo>
    }
    content={
      <>
        <Markdown contents={text} MarkdownRendererClass={DescriptionMarkdownRenderer} />
        {genreType === "fanfic" && (
          <Typo size="sm" weight="medium" leading="paragraph" fontColor="lineGray2">
            {fanficGuideline}
          </Typo>
        )}
      </>
    }
  />
);
