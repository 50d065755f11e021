/*
 * Lays out the story's picture, title and creator above the invite button and a slot for the model
 * select. It is purely presentational: the link request and its loading flag come from the parent,
 * and the select arrives as a finished element, so this component needs no party data.
 */
import Link from "lucide-react-native/icons/link";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { ProfileImageField } from "@/components/partyChat/PartyInfo";

type Props = {
  imageUrl: string;
  title: string;
  creatorName: string;
  isCertified: boolean;
  /** Under the invite button. */
  modelSelectElement: ReactNode;
  /**
   * True while the link is on its way; the button then shows its loading state.
   */
  isFetchingLink: boolean;
  onPressShareLink: () => void;
};

/**
 * The text column takes the width left by the picture, which gives the one-line title a limit to
 * be cut at.
 */
const styles = StyleSheet.create({ text: { flex: 1 } });

/** The party's story, the way to invite others, and the mode that writes for it. */
export const PartyChatStoryProfile = ({
  imageUrl,
  title,
  creatorName,
  isCertified,
  modelSelectElement,
  isFetchingLink,
  onPressShareLink,
}: Props) => (
  <VStack gap={16} ph={20} pv={16}>
    <HStack alignItems="center" gap={12}>
      <ProfileImageField imageUrl={imageUrl} />
      <VStack gap={8} style={styles.text}>
        <Typo size="lg" weight="semibold" numberOfLines={1}>
          {title}
        </Typo>
        <CreatorInfo type="text" name={creatorName} isCertified={isCertified} showAddressIcon={false} />
      </VStack>
    </HStack>
    <Button
      label="초대 링크 복사"
      leftIcon={Link}
      fullWidth
      loading={isFetchingLink}
      onPress={onPressShareLink}
    />
    {modelSelectElement}
  </VStack>
);
