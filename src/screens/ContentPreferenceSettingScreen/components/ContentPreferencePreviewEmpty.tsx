/*
 * Explains an empty preview, telling no matching works apart from no keywords chosen yet.
 */
import { EmptyCase } from "@/components/common/design/EmptyCase";

export const ContentPreferencePreviewEmpty = ({ hasSelection }: { hasSelection: boolean }) =>
  hasSelection ? (
    <EmptyCase title="조건에 맞는 작품이 없어요" description="취향 범위를 조금 넓혀보세요" />
  ) : (
    <EmptyCase
      title={"취향을 설정하면\n맞춤 작품을 볼 수 있어요"}
      description="좋아하는 키워드를 모두 골라보세요"
    />
  );
