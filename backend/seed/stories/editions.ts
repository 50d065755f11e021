import type { ContentVisibility } from "@/features/content/records";

type Edition = { id: string; of: string; name: string; status?: string; visibility?: ContentVisibility };

/** What became of first versions and drafts. No list shows them; links to them are about. Told as their story. */
export const editions: Edition[] = [
  { id: "winter-duke-first", of: "winter-duke", name: "북부 대공은 겨울잠을 잔다 (초판)", status: "deleted" },
  { id: "demon-lawyer-uncut", of: "demon-lawyer", name: "악마의 국선변호인: 무삭제판", status: "blocked" },
  {
    id: "orbit-letters-draft",
    of: "orbit-letters",
    name: "궤도 우체국 외전 (쓰는 중)",
    visibility: "private",
  },
  {
    id: "night-exchange-preview",
    of: "night-exchange",
    name: "끊지 마세요, 교환입니다 (먼저 읽기)",
    visibility: "linkonly",
  },
];
