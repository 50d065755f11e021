/*
 * Supplies the parts from which message rows are built: the bubble, the markdown inside it, the
 * header above it and the context with the room's facts. Bubble and header look up the chat
 * model's style by the same two ids, so colour and icon agree. Markdown goes through a renderer of
 * its own that decides which images are loaded.
 */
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
  /** Code blocks use the full width. */
  hasCodeBlock?: boolean;
  children: ReactNode;
};

const OWN_PLAYING_MESSAGE = "#61605A";

/** Vertical padding that markdown paragraphs already have. */
const PARAGRAPH_PADDING = 8;

const styles = StyleSheet.create({
  bubble: { maxWidth: "100%", gap: 16, paddingHorizontal: 16, borderRadius: 20 },
  mine: { alignSelf: "flex-end", borderBottomRightRadius: 4 },
  others: { alignSelf: "flex-start", borderTopLeftRadius: 0 },
  wide: { width: "100%" },
});

/** Bubble of a message; answers use the colour of their chat model. */
export function ChatBubble({
  chatModelId,
  pebbitModel,
  isMyMessage,
  isPlayingMessage,
  hasCodeBlock = false,
  children,
}: Props) {
  const { colors } = useColors();
  const modelStyle = useGetChatModelStyle({
    chatModelId,
    pebbitModel,
    serviceType: ModelServiceType.PARTY_CHAT,
  });
  // Playing messages give up the 8 that their paragraphs bring along: own ones get 10 - 8 = 2,
  // others 12 - 8 = 4. User talk keeps the full 10 or 12.
  const padding = (isMyMessage ? 10 : 12) - (isPlayingMessage ? PARAGRAPH_PADDING : 0);
  // Applies to own messages alone; the bubbles of others start from the accent colour.
  const own = isPlayingMessage
    ? { backgroundColor: OWN_PLAYING_MESSAGE }
    : { backgroundColor: colors.card, borderWidth: 1, borderColor: colors.border };
  // Undefined when there is no model style, in which case the colours chosen above stay. It comes
  // last in the style array because later entries win there.
  const color = modelStyle?.styleProperties.bubbleColor;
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

/**
 * The default of 56 fills in only for undefined; answers pass 72 through the markdown props
 * instead.
 */
const LegacyChatImageView = ({ containerPadding = 56, ...props }: LegacyChatImageViewProps) => (
  <MarkdownImageView {...props} containerPadding={containerPadding} />
);

/** Loads images only from our own hosts, since members can write any address. */
class MarkdownRendererForLegacyChat extends BubbleUIMarkdownRenderer {
  override image(uri: string, alt?: string): ReactNode {
    const { containerPadding, hideImage } = this.props;
    // Checked first, so that hidden images leave no alt text behind either.
    if (hideImage) return null;
    // An image from another host is never requested. Its alt text is drawn in grey in its place:
    // "a cat" appears as those words, and an image without alt text leaves nothing.
    if (!isFirstPartyImageUrl(uri)) return alt ? this.renderBody(alt, { fontColor: "lineGray3" }) : null;
    return (
      <LegacyChatImageView key={this.getKey()} uri={uri} alt={alt} containerPadding={containerPadding} />
    );
  }
}

/**
 * The order of the props matters: a caller can turn font scaling off, but can't replace the
 * renderer, since that stands after the spread.
 */
export const MarkdownForLegacyChat = (props: MarkdownProps) => (
  <Markdown allowFontScaling {...props} MarkdownRendererClass={MarkdownRendererForLegacyChat} />
);

/**
 * The name is required, while the image may be missing; the model ids are optional extras for the
 * icon.
 */
type ProfileHeaderProps = Pick<PartyMessage, "chatModelId" | "pebbitModel" | "role"> & {
  profileImageUrl?: string;
  name: string;
  isManager?: boolean;
};

const headerStyles = StyleSheet.create({
  row: { pointerEvents: "none" },
  /** Without it, the list would cut off the crown. */
  crowned: { paddingTop: 6 },
  name: { flexShrink: 1 },
});

/** Name and image above a message; answers also show their chat model. */
export function ProfileHeader({
  profileImageUrl,
  name,
  isManager = false,
  role,
  ...model
}: ProfileHeaderProps) {
  // After the named props are taken out, the rest holds just the two model ids. The hook runs for
  // members' messages too, as hooks can't be called on a condition; the role is checked on the
  // next line.
  const modelStyle = useGetChatModelStyle({ ...model, serviceType: ModelServiceType.PARTY_CHAT });
  // Stays undefined for other roles and for models without a style, and the header then ends with
  // the name.
  const icon = role === "assistant" ? modelStyle?.assets.icon.default : undefined;
  return (
    <HStack alignItems="center" gap={6} style={[headerStyles.row, isManager && headerStyles.crowned]}>
      <View>
        <Image uri={profileImageUrl} width={24} height={24} borderRadius={12} />
        {isManager && <ManagerMark size={12} />}
      </View>
      <HStack alignItems="center" gap={4} style={headerStyles.name}>
        <Typo
          size="sm"
          weight="medium"
          fontColor="lineGray1"
          numberOfLines={1}
          allowFontScaling
          style={headerStyles.name}
        >
          {name}
        </Typo>
        {icon ? <Image uri={icon} width={14} height={14} /> : null}
      </HStack>
    </HStack>
  );
}

/** Room data for the rows. It rarely changes, so that the rows don't re-render. */
export type PartyRows = Pick<
  PartyChatDataState,
  "isManager" | "managerUserId" | "storyImageUrl" | "storyTitle"
> & {
  /** Only the newest answer can be retried. */
  newestAnswerId?: string;
};

/**
 * Null stands for the lack of a provider. The message list supplies the value around its rows, so
 * components that read it belong inside that list.
 */
export const PartyRowsContext = createContext<PartyRows | null>(null);
export const usePartyRows = createContextHook(PartyRowsContext);
