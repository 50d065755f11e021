/*
 * Lays out the usage notes under a heading, one bullet list for each section of the shared store
 * texts. Section titles double as React keys, so they have to differ from one another.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BulletList } from "@/components/common/popups/BulletList";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { MegatalkUsageListContent } from "@/features/wallet/storeTexts";

export const MegatalkPaymentInfoBottomSheet = () => (
  <VStack ph={20} pt={SheetStyle.normal.pt} pb={32} gap={20}>
    <Typo size="lg" weight="semibold" role="heading">
      페빗 이용 유의사항
    </Typo>
    {MegatalkUsageListContent.map((section) => (
      <BulletList key={section.title} {...section} titleWeight="semibold" bulletSize="sm" />
    ))}
  </VStack>
);
