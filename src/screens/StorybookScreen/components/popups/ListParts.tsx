/*
 * Shows a sort bar, a snack bar with a loading indicator and a bullet list, all with fixed sample
 * content. Just the chosen sort order is state.
 */
import { useState } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { BulletList } from "@/components/common/popups/BulletList";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";
import { SnackBar } from "@/components/common/popups/SnackBar";
import { SortView } from "@/components/common/popups/SortView";

const SORTS = [
  { name: "최신순", value: "createdAt.desc" },
  { name: "오래된순", value: "createdAt.asc" },
];

export function ListParts() {
  // An index into SORTS, starting at the first order. A press sets `1 - sort`, so 0 becomes 1 and
  // 1 becomes 0; a third order would never be reached that way.
  const [sort, setSort] = useState(0);
  return (
    <>
      <SortView
        title="받은 좋아요"
        totalCount={1234}
        currentSort={SORTS[sort]}
        onPressSelectSort={() => setSort(1 - sort)}
      />
      <HStack>
        <SnackBar title="환영 미션을 진행하고 있어요" leftElement={<PebbitLoadingIndicator size={20} />} />
      </HStack>
      <BulletList
        title="꼭 확인해 주세요"
        bulletSize="sm"
        bullets={[
          "삭제한 이야기는 되돌릴 수 없어요.",
          "함께 만든 사람에게도 더는 보이지 않으니, 지우기 전에 미리 알려 주세요.",
        ]}
      />
    </>
  );
}
