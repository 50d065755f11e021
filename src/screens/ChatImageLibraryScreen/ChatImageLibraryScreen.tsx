import { ChatImageLibraryProvider } from "./ChatImageLibraryProvider";
import { ChatImageLibraryContainer } from "./components/ChatImageLibraryContainer";

/** The pictures of the work behind a chat: found, still locked, and drawn for the reader. */
export default function ChatImageLibraryScreen() {
  return (
    <ChatImageLibraryProvider>
      <ChatImageLibraryContainer />
    </ChatImageLibraryProvider>
  );
}
