import { drawPage } from "../pages/html";

/** A plain editor of the operator's switches. */
export const drawOperatorPage = () =>
  drawPage({
    title: "운영자",
    style: `
main { max-width: 720px; margin: 0 auto; padding: 24px; }
textarea { width: 100%; height: 60dvh; padding: 16px; border: 0; border-radius: 12px; background: var(--raised);
  font: 14px/1.6 ui-monospace, monospace; }
button { padding: 12px 20px; border: 0; border-radius: 12px; color: var(--surface); background: var(--text); }`,
    body: `<main>
<h1>운영 스위치</h1>
<p>값을 고치고 저장하면 열려 있는 앱에 바로 반영돼요.</p>
<textarea id="state" aria-label="운영 스위치" spellcheck="false"></textarea>
<p><button id="save">저장</button> <span id="result" role="status"></span></p>
</main>`,
    script: `
const field = document.getElementById("state");
const result = document.getElementById("result");
const show = (state) => { field.value = JSON.stringify(state, null, 2); };
fetch("/operator/state").then((answer) => answer.json()).then(show);
document.getElementById("save").onclick = async () => {
  try {
    const body = JSON.stringify(JSON.parse(field.value));
    const answer = await fetch("/operator/state", { method: "PATCH", headers: { "Content-Type": "application/json" }, body });
    show(await answer.json());
    result.textContent = "저장했어요";
  } catch {
    result.textContent = "JSON 형식이 아니에요";
  }
};`,
  });
