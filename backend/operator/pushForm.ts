/** Part of the operator's page to send pushes. */
export const PUSH_FORM = `<fieldset>
<legend>푸시 보내기: 로그인한 모든 기기에</legend>
<label>제목<input id="push-title" value="나리나리님의 새 작품"></label>
<label>내용<input id="push-body" value="지금 첫 장면을 열어 보세요"></label>
<label>여는 링크<input id="push-link" value="zorlicharacter://info/winter-duke"></label>
<label>캐릭터가 먼저 보낸 메시지 (글은 캐릭터가 써요)<input id="push-contact" type="checkbox"></label>
<div>
<button data-way="arriving">도착</button>
<button data-way="opened">눌러서 열기</button>
<button data-way="launching">눌러서 앱 시작</button>
</div>
</fieldset>`;

/**
 * Runs in the operator's page, with one click handler for the three buttons; data-way tells the
 * server which push event to imitate. The fields are read at the click, so edits count without
 * further wiring. An unchecked contact box spreads false, which adds nothing, so tavio_data is
 * then missing from the message altogether. For "launching", the blank window goes to "/" only
 * after the POST has been answered. The element result has to come from the page around it.
 */
export const PUSH_SCRIPT = `
const read = (name) => document.getElementById("push-" + name);
for (const button of document.querySelectorAll("[data-way]")) button.onclick = async () => {
  const { way } = button.dataset;
  // Open the window now, since browsers block it after the request.
  const app = way === "launching" ? window.open("about:blank") : null;
  const message = {
    messageId: "push-" + Date.now(),
    from: "operator",
    notification: { title: read("title").value, body: read("body").value },
    data: { appLink: read("link").value, eventName: "operator" },
    ...(read("contact").checked && { tavio_data: { type: "contactCharacter" } }),
  };
  const body = JSON.stringify({ way, message });
  const answer = await fetch("/operator/pushes", { method: "POST", headers: { "Content-Type": "application/json" }, body });
  result.textContent = answer.ok ? (await answer.json()).devices + "대에 보냈어요" : "보내지 못했어요";
  if (app) app.location.href = "/";
};`;
