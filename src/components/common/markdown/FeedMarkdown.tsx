import { FeedMarkdownRenderer } from "./FeedMarkdownRenderer";
import Markdown from "./Markdown";

/** The text of a feed post. */
export default function FeedMarkdown({ contents }: { contents: string }) {
  return <Markdown contents={contents} MarkdownRendererClass={FeedMarkdownRenderer} />;
}
