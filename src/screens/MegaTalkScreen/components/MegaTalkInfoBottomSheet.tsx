/*
 * Lays out the body of the store's info sheet: general sections first, then a divider, a heading
 * and the exclusive benefits. The wording comes from two lists in storeTexts.
 */
import { Divider } from "@/components/common/design/Divider";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BulletList } from "@/components/common/popups/BulletList";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { MegaTalkExclusiveListContent, MegaTalkInfoListContent } from "@/features/wallet/storeTexts";

/**
 * A section's title doubles as its React key, so titles must stay distinct within a list.
 */
export const MegaTalkInfoBottomSheet = () => (
  <VStack ph={20} pt={SheetStyle.normal.pt} pb={32} gap={20}>
    {MegaTalkInfoListContent.map((section) => (
      <BulletList key={section.title} {...section} titleSize="lg" titleWeight="semibold" />
    ))}
    <Divider />
    <Typo size="lg" weight="semibold" role="heading">
      타비오에서만 누릴 수 있는 혜택
    </Typo>
    {MegaTalkExclusiveListContent.map((section) => (
      <BulletList key={section.title} {...section} />
    ))}
  </VStack>
);
