/*
 * Draws the header row of a chat room's settings: a round picture, with a title that can be
 * pressed and a character name below it. It keeps no state and loads nothing; the texts and the
 * picture come in as props. A press on the title goes to the caller through onPressTitle, while
 * the picture and the name do not react.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";

/**
 * Lets a long title give up width, so that it is cut at one line and leaves room for the chevron
 * beside it.
 */
const styles = StyleSheet.create({ shrink: { flexShrink: 1 } });

type Props = { imageUrl: string; title: string; characterName: string; onPressTitle: () => void };

/** The room at a glance: its picture, its name and its story. */
export const ChatProfile = ({ imageUrl, title, characterName, onPressTitle }: Props) => (
  <HStack alignItems="center" gap={16} ph={20} pv={20}>
    <Image uri={imageUrl} width={70} height={70} borderRadius={35} />
    <VStack gap={4} flex={1}>
      <Pressable role="button" onPress={onPressTitle}>
        <HStack alignItems="center" gap={2}>
          <Typo size="lg" weight="semibold" numberOfLines={1} style={styles.shrink}>
            {title}
          </Typo>
          <ThemedIcon color="lineGray2" width={18}>
            <ChevronRight />
          </ThemedIcon>
        </HStack>
      </Pressable>
      <Typo size="sm" fontColor="lineGray2" numberOfLines={1}>
        {characterName}
      </Typo>
    </VStack>
  </HStack>
);
