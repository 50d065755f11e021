/*
 * Shows a game's key facts as a row of icon tiles, then its tags as pills and, below a divider,
 * its story. It only renders the game it is given and loads nothing.
 */
import BadgeCheck from "lucide-react-native/icons/badge-check";
import Dices from "lucide-react-native/icons/dices";
import Sparkles from "lucide-react-native/icons/sparkles";
import { Divider } from "@/components/common/design/Divider";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import type { ARPGGameInfo } from "@/features/arpg/records/game";

/**
 * Equal flex shares make the row fill its width with two tiles as well as with three. The
 * single-line limit keeps a long genre from making its tile taller than the others.
 */
const Tile = ({ icon, text }: { icon: IconComponent; text: string }) => (
  <VStack flex={1} alignItems="center" gap={8} pv={14} ph={8} borderRadius={12} bgColor="secondary">
    <ThemedIcon icon={icon} size={24} color="lineGray1" />
    <Typo size="sm" leading="none" weight="medium" numberOfLines={1}>
      {text}
    </Typo>
  </VStack>
);

/**
 * Genre and type always get a tile, the official mark only if it is set. Without tags the whole
 * row is left out, and its gap with it. Tags serve as React keys and so must not repeat.
 */
export const GameDetail = ({ game }: { game: ARPGGameInfo }) => (
  <VStack gap={20} ph={SCREEN_PADDING_HORIZONTAL}>
    <HStack gap={10}>
      {game.isOfficial && <Tile icon={BadgeCheck} text="공식" />}
      <Tile icon={Sparkles} text={game.genre} />
      <Tile icon={Dices} text={game.type} />
    </HStack>
    {game.tags && (
      <HStack gap={6} flexWrap="wrap">
        {game.tags.map((tag) => (
          <HStack key={tag} ph={10} pv={6} borderRadius={999} borderColor="border">
            <Typo size="xs" leading="none" weight="medium" fontColor="lineGray1">
              {tag}
            </Typo>
          </HStack>
        ))}
      </HStack>
    )}
    <Divider />
    <Typo leading="paragraph">{game.story}</Typo>
  </VStack>
);
