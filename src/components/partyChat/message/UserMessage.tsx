/*
 * Draws what a person wrote, under a profile header if it is someone else's and carries a profile.
 * The phase separates story text, rendered as markdown in a bubble, from talk beside the story,
 * which stays plain. The reader's own talk still gets a bubble, while another member's gets only a
 * thin bar. Ownership comes from the stored user profile, the manager's mark from the rows
 * context.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { getMemberPicture } from "@/features/partyChat/profiles";
import type { PartyMessage } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ChatBubble, MarkdownForLegacyChat, ProfileHeader, usePartyRows } from "./ChatBubble";

/** User talk is plain text, without markdown. */
const UserTalkText = ({ content }: { content: string }) => (
  <Typo size="md" leading="paragraph" fontColor="lineGray3" allowFontScaling>
    {content}
  </Typo>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  line: { width: 6, height: 26, alignItems: "center", justifyContent: "center" },
  bar: { width: 1, height: 14 },
  text: { flexShrink: 1 },
});

/** User talk of another member. */
function UserTalkMessage({ content }: { content: string }) {
  const { colors } = useColors();
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={[styles.bar, { backgroundColor: colors.lineGray3 }]} />
      </View>
      <View style={styles.text}>
        <UserTalkText content={content} />
      </View>
    </View>
  );
}

function Body({ content, isMine, isPlaying }: { content: string; isMine: boolean; isPlaying: boolean }) {
  // Two flags give three layouts: another member's talk leaves here, the reader's own talk becomes
  // a bubble with plain text, and anything in the playing phase becomes a bubble with markdown.
  if (!isMine && !isPlaying) return <UserTalkMessage content={content} />;
  return (
    <ChatBubble isMyMessage={isMine} isPlayingMessage={isPlaying}>
      {isPlaying ? (
        <MarkdownForLegacyChat contents={content} isUserMessage={isMine} containerPadding={72} />
      ) : (
        <UserTalkText content={content} />
      )}
    </ChatBubble>
  );
}

/** A member's message: part of the story, or user talk. */
export const UserMessage = memo(function UserMessage({ message }: { message: PartyMessage }) {
  // memo compares only the message prop, so a changed manager or own profile reaches the row
  // through these two hooks.
  const { managerUserId } = usePartyRows();
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const { userId, profile, content, phase, ...writer } = message;
  // While no profile is stored myUserId is undefined, and without the first check a message that
  // lacks a userId would then count as the reader's own.
  const isMine = userId !== undefined && userId === myUserId;
  return (
    <VStack gap={8}>
      {!isMine && profile ? (
        <ProfileHeader
          {...writer}
          profileImageUrl={getMemberPicture(profile.profileImageUrl)}
          name={profile.nickname}
          isManager={userId !== undefined && userId === managerUserId}
        />
      ) : null}
      <Body content={content} isMine={isMine} isPlaying={phase === "playing"} />
    </VStack>
  );
});
