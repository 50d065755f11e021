/*
 * Shows a story's long description as Markdown, with its tags below. The renderer class passed to
 * Markdown fits the pictures to the width of the invitation card.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import Markdown from "@/components/common/markdown/Markdown";
import type { Story } from "@/features/content/records";
import { PartyChatDescriptionMarkdownRenderer } from "./PartyChatDescriptionMarkdownRenderer";

/**
 * Both texts are optional, and an empty description or list of tags counts as missing. The story's
 * id serves just to build the keys of the tags.
 */
type Props = Partial<Pick<Story, "detailDescription" | "tags">> & { storyId: string };

export const InvitationStoryDescription = ({ storyId, detailDescription, tags }: Props) => (
  <VStack gap={12} ph={12}>
    {detailDescription ? (
      <Markdown contents={detailDescription} MarkdownRendererClass={PartyChatDescriptionMarkdownRenderer} />
    ) : null}
    {tags?.length ? (
      <HStack flexWrap="wrap" gap={8}>
        {tags.map((tag) => (
          <Typo key={`${storyId}-${tag}`} size="sm" weight="medium" fontColor="lineGray1">
            {`#${tag}`}
          </Typo>
        ))}
      </HStack>
    ) : null}
  </VStack>
);
