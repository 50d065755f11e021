/*
 * Fills the shared page frame with a story's name, description and cover, as metadata and as
 * visible body. The body's values are escaped here, while the title and metadata reach drawPage
 * unescaped.
 */
import type { Story } from "@/features/content/records";
import { drawPage, escapeHtml } from "./html";

/** Web page of a story, for visitors without the app. */
export const drawStoryPage = ({
  name,
  simpleDescription = "",
  profileImage,
}: Pick<Story, "name" | "simpleDescription" | "profileImage">) => {
  const cover = profileImage?.w600 ?? "";
  return drawPage({
    title: name,
    meta: { title: name, description: simpleDescription, image: cover },
    style: "main { padding: 32px 20px; text-align: center; } img { width: 200px; border-radius: 12px; }",
    body: `<main><img src="${escapeHtml(cover)}" alt=""><h1>${escapeHtml(name)}</h1>
<p>${escapeHtml(simpleDescription)}</p></main>`,
  });
};
