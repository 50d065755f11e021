/*
 * Stacks the cards at the top of the page: one with the profile and the balance, and for creators
 * a second one with the cash.
 */
import { Divider } from "@/components/common/design/Divider";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Card } from "./Card";
import { CashSection } from "./CashSection";
import { MegaTalkSection } from "./MegaTalkSection";
import { ProfileInfoSection, type ProfileInfoSectionProps } from "./ProfileInfoSection";

type Props = ProfileInfoSectionProps & {
  /** Both absent until they are known. */
  quantity?: number;
  cashQuantity?: string;
  onPressMegaTalk: () => void;
  onPressMyRevenue: () => void;
};

/**
 * The rest object `profile` goes whole to ProfileInfoSection, and its isCreator also decides on
 * the cash card. While that flag is undefined, the second card is left out.
 */
export const MyProfileSection = ({
  quantity,
  cashQuantity,
  onPressMegaTalk,
  onPressMyRevenue,
  ...profile
}: Props) => (
  <VStack ph={20} pv={12} gap={12}>
    <Card>
      <ProfileInfoSection {...profile} />
      <Divider />
      <MegaTalkSection quantity={quantity} onPressMegaTalk={onPressMegaTalk} />
    </Card>
    {profile.isCreator && (
      <Card>
        <CashSection cashQuantity={cashQuantity} onPressMyRevenue={onPressMyRevenue} />
      </Card>
    )}
  </VStack>
);
