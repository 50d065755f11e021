import { openSheet } from "./openSheet.js";
import { writeMarkdown } from "./writeMarkdown.js";

const PLACEHOLDERS = {
  story: { name: "제목이 여기에 보여요", opening: "첫 장면을 쓰면 여기에 보여요" },
  character: { name: "이름이 여기에 보여요", opening: "첫마디를 쓰면 여기에 보여요" },
};

const create = (tag, className, text) => {
  const element = document.createElement(tag);
  element.className = className;
  // Never as markup: whatever an author writes stays text.
  if (text !== undefined) element.textContent = text;
  return element;
};

function write(text) {
  const part = create("div", "written");
  part.innerHTML = writeMarkdown(text);
  return part;
}

function drawPage({ type, text, coverUrl, genreName }) {
  const page = create("article", `page ${type}`);
  const cover = create(coverUrl ? "img" : "div", "front");
  if (coverUrl) Object.assign(cover, { src: coverUrl, alt: "" });
  const tags = create("p", "tags", [...new Set(text.tags)].map((tag) => `#${tag}`).join(" "));
  page.append(
    cover,
    create("h1", "", text.name.trim() || PLACEHOLDERS[type].name),
    create("p", "", text.teaser),
    create("p", "muted", genreName),
    tags,
  );
  if (text.intro.trim()) page.append(write(text.intro));
  return page;
}

function drawChat({ type, text }) {
  const chat = create("section", `chat ${type}`);
  const [lead] = text.cast;
  chat.append(create("h2", "", type === "story" ? "첫 장면" : "첫마디"));
  const name = type === "story" ? lead?.name : text.name;
  if (name) chat.append(create("small", "", name));
  for (const part of text.opening.split(/\n{2,}/)) if (part.trim()) chat.append(write(part));
  if (!text.opening.trim()) chat.append(create("p", "muted", PLACEHOLDERS[type].opening));
  const replies = text.replies?.filter((reply) => reply.trim()) ?? [];
  for (const reply of replies.slice(0, 3)) chat.append(create("span", "reply", reply));
  return chat;
}

/** The work as readers will meet it. */
export function openPreview(work) {
  const { sheet } = openSheet("미리보기");
  sheet.append(drawPage(work), drawChat(work));
}
