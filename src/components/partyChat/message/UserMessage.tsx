import { memo } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";

import { getMemberPicture } from "@/features/partyChat/pictures";
import type { PartyMessage } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ChatBubble } from "./ChatBubble";
import { MarkdownForLegacyChat } from "./MarkdownForLegacyChat";
import { usePartyRows } from "./PartyRowsContext";
import { ProfileHeader } from "./ProfileHeader";
import { UserTalkMessage } from "./UserTalkMessage";
import { UserTalkText } from "./UserTalkText";

function Body({ content, isMine, isPlaying }: { content: string; isMine: boolean; isPlaying: boolean }) {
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

/** A member's message: a part of the story, or talk beside it. */
export const UserMessage = memo(function UserMessage({ message }: { message: PartyMessage }) {
  const { managerUserId } = usePartyRows();
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const { userId, profile, content, phase, ...writer } = message;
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
