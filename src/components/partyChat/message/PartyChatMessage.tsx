import type { PartyMessage } from "@/features/partyChat/records";
import { AssistantMessage } from "./AssistantMessage";
import { PartyChatStartedSystemMessage } from "./PartyChatStartedSystemMessage";
import { SystemMessage } from "./SystemMessage";
import { UserMessage } from "./UserMessage";

/** One row of the room. Services may know more roles than this app: theirs are left out. */
export function PartyChatMessage({ message }: { message: PartyMessage }) {
  switch (message.role) {
    case "system":
      return message.system?.type === "partyChatStarted" ? (
        <PartyChatStartedSystemMessage content={message.content} />
      ) : (
        <SystemMessage content={message.content} />
      );
    case "user":
      return <UserMessage message={message} />;
    case "assistant":
      return <AssistantMessage message={message} />;
    default:
      return null;
  }
}
