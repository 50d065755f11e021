import { Typo } from "@/components/common/design/Typo";

/** The keywords of the reader's taste that a story meets. */
export const CharacterCardMatchedTags = ({ tagNames }: { tagNames: string[] }) => (
  <Typo size="xs" leading="none" weight="medium" fontColor="brand" numberOfLines={1}>
    {tagNames.join(" · ")}
  </Typo>
);
