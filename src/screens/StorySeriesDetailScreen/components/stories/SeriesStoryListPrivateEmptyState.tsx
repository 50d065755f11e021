import { EmptyCase } from "@/components/common/design/EmptyCase";
import { RestOfWindow } from "./RestOfWindow";

/** An unpublished series has no stories yet. */
export const SeriesStoryListPrivateEmptyState = () => (
  <RestOfWindow>
    <EmptyCase
      title="시리즈에 작품이 없어요"
      description={"스토리를 시리즈로 묶어보세요.\n같은 세계관의 이야기를 소개할 수 있어요."}
    />
  </RestOfWindow>
);
