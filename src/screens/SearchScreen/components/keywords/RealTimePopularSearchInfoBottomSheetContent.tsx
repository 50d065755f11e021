/*
 * Fixed content for the sheet behind the info icon of the popular words: a heading and one bullet
 * with a path through the settings. It takes no props.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BulletList } from "@/components/common/popups/BulletList";
import { SheetStyle } from "@/components/common/sheets/SheetContent";

export const RealTimePopularSearchInfoBottomSheetContent = () => (
  <VStack gap={12} ph={20} pt={SheetStyle.normal.pt} pb={32}>
    <Typo size="lg" weight="semibold" role="heading">
      사용자별 맞춤 추천 기준
    </Typo>
    <BulletList bullets={["설정 > 개인 맞춤 설정 > 내가 찾는 콘텐츠"]} />
  </VStack>
);
