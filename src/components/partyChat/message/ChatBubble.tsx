import { createContext, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { BubbleUIMarkdownRenderer } from "@/components/chat/ChatBubbleView";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { type MarkdownImageProps, MarkdownImageView } from "@/components/common/markdown/images";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { ManagerMark } from "@/components/partyChat/PartyInfo";
import { useGetChatModelStyle } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import type { PartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import type { PartyMessage } from "@/features/partyChat/records";
import { createContextHook } from "@/lib/createContextHook";
import { isFirstPartyImageUrl } from "@/services/links/imageUrls";

type Props = {
  chatModelId?: string;
  pebbitModel?: string;
  isMyMessage: boolean;
  isPlayingMessage: boolean;
  /** Code takes the whole width. */
  hasCodeBlock?: boolean;
  children: ReactNode;
};

const OWN_PLAYING_MESSAGE = "#61605A";

/** Above and below its text, as paragraphs have it. */
const PARAGRAPH_PADDING = 8;

const styles = StyleSheet.create({
  bubble: { maxWidth: "100%", gap: 16, paddingHorizontal: 16, borderRadius: 20 },
  mine: { alignSelf: "flex-end", borderBottomRightRadius: 4 },
  others: { alignSelf: "flex-start", borderTopLeftRadius: 0 },
  wide: { width: "100%" },
});

/** The bubble around a text; an answer's has the colour of the chat mode that wrote it. */
export function ChatBubble({
  chatModelId,
  pebbitModel,
  isMyMessage,
  isPlayingMessage,
  hasCodeBlock = false,
  children,
}: Props) {
  const { colors } = useColors();
  const look = useGetChatModelStyle({ chatModelId, pebbitModel, serviceType: ModelServiceType.PARTY_CHAT });
  const padding = (isMyMessage ? 10 : 12) - (isPlayingMessage ? PARAGRAPH_PADDING : 0);
  const own = isPlayingMessage
    ? { backgroundColor: OWN_PLAYING_MESSAGE }
    : { backgroundColor: colors.card, borderWidth: 1, borderColor: colors.border };
  const color = look?.styleProperties.bubbleColor;
  return (
    <View
      style={[
        styles.bubble,
        { paddingVertical: padding },
        isMyMessage ? [styles.mine, own] : [styles.others, { backgroundColor: colors.accent }],
        hasCodeBlock && styles.wide,
        color !== undefined && { backgroundColor: color },
      ]}
    >
      {children}
    </View>
  );
}

type LegacyChatImageViewProps = MarkdownImageProps & { containerPadding?: number };

/** A picture inside a party's message. */
const LegacyChatImageView = ({ containerPadding = 56, ...props }: LegacyChatImageViewProps) => (
  <MarkdownImageView {...props} containerPadding={containerPadding} />
);

/** A party's texts. What one member writes, also where an answer repeats it, loads nothing from strangers' hosts. */
class MarkdownRendererForLegacyChat extends BubbleUIMarkdownRenderer {
  override image(uri: string, alt?: string): ReactNode {
    const { containerPadding, hideImage } = this.props;
    if (hideImage) return null;
    if (!isFirstPartyImageUrl(uri)) return alt ? this.drawBody(alt, { fontColor: "lineGray3" }) : null;
    return (
      <LegacyChatImageView key={this.getKey()} uri={uri} alt={alt} containerPadding={containerPadding} />
    );
  }
}

export const MarkdownForLegacyChat = (props: MarkdownProps) => (
  <Markdown allowFontScaling {...props} MarkdownRendererClass={MarkdownRendererForLegacyChat} />
);

type ProfileHeaderProps = Pick<PartyMessage, "chatModelId" | "pebbitModel" | "role"> & {
  profileImageUrl?: string;
  name: string;
  isManager?: boolean;
};

const ProfileHeaderStyles = StyleSheet.create({
  row: { pointerEvents: "none" },
  /** A list cuts off what reaches over its rows. */
  crowned: { paddingTop: 6 },
  name: { flexShrink: 1 },
});

/** Who speaks: a member, or the story with the mode that wrote for it. */
export function ProfileHeader({
  profileImageUrl,
  name,
  isManager = false,
  role,
  ...writer
}: ProfileHeaderProps) {
  const look = useGetChatModelStyle({ ...writer, serviceType: ModelServiceType.PARTY_CHAT });
  const icon = role === "assistant" ? look?.assets.icon.default : undefined;
  return (
    <HStack
      alignItems="center"
      gap={6}
      style={[ProfileHeaderStyles.row, isManager && ProfileHeaderStyles.crowned]}
    >
      <View>
        <Image uri={profileImageUrl} width={24} height={24} borderRadius={12} />
        {isManager && <ManagerMark size={12} />}
      </View>
      <HStack alignItems="center" gap={4} style={ProfileHeaderStyles.name}>
        <Typo
          size="sm"
          weight="medium"
          fontColor="lineGray1"
          numberOfLines={1}
          allowFontScaling
          style={ProfileHeaderStyles.name}
        >
          {name}
        </Typo>
        {icon ? <Image uri={icon} width={14} height={14} /> : null}
      </HStack>
    </HStack>
  );
}

/** What rows know of their room. It stays the same from turn to turn, so that they aren't drawn again with each. */
export type PartyRows = Pick<
  PartyChatDataState,
  "isManager" | "managerUserId" | "storyImageUrl" | "storyTitle"
> & {
  /** Only the newest answer can be asked for again. */
  newestAnswerId?: string;
};

export const PartyRowsContext = createContext<PartyRows | null>(null);
export const usePartyRows = createContextHook(PartyRowsContext);
