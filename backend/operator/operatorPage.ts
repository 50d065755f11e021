/*
 * Builds the operator's page as HTML with its styles and scripts inside. The server only inserts
 * labels and presets; in the browser, the script loads the state, creates a field for each value
 * by its type and sends every edit back at once. The push form works separately and posts a
 * message to its own address. Both scripts are joined into one, because the push script writes its
 * outcome to the `result` element that the main script looks up.
 */
import { drawPage, toScriptValue } from "../pages/html";

/** Part of the operator's page to send pushes. */
const PUSH_FORM = `<fieldset>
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
 * The `data-way` of the clicked button is sent along with the message. For `launching`, the window
 * opened at the start stays blank until the server has answered and then loads the app, even if
 * the request failed. An unchecked box spreads `false`, which adds no `tavio_data`. The code joins
 * strings with `+`, since a backtick or a `${` in here would be read by the surrounding template
 * on the server.
 */
const PUSH_SCRIPT = `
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
  const response = await fetch("/operator/pushes", { method: "POST", headers: { "Content-Type": "application/json" }, body });
  result.textContent = response.ok ? (await response.json()).devices + "대에 보냈어요" : "보내지 못했어요";
  if (app) app.location.href = "/";
};`;

/**
 * Labels are looked up by the bare name at any depth, so one entry serves several groups:
 * `android` appears under both version settings, the maintenance and the game. A name without an
 * entry, such as `contents-fe-usernote`, is shown as it is. A new field in the state therefore
 * works without a label.
 */
const LABELS = {
  accessTokenSeconds: "로그인 토큰 유효 시간(초)",
  refusesRenewal: "로그인 연장 거절",
  minVersion: "최소 버전: 이보다 낮으면 앱을 막아요",
  recommendedVersion: "권장 버전: 이보다 낮으면 한 번 권해요",
  maintenance: "점검: 앱을 막고 안내해요",
  scriptUpdate: "스크립트 업데이트: 앱을 열 때, 그 뒤로는 한 시간마다 찾아요",
  campaignLink: "광고 링크: 앱을 처음 연 사람을 이 주소로 데려가요",
  flags: "기능 플래그: 2분 안에 반영돼요",
  faults: "요청 장애",
  answers: "답변",
  speed: "답변과 그림의 속도: 1이 보통이에요",
  chatRestarts: "채팅 다시 연결: 숫자를 바꾸면 열린 채팅방이 모두 새로 연결해요",
  blockedWorks: "막은 작품: 스토리와 캐릭터의 id 목록",
  hasPartyBan: "파티챗 이용 정지: 모두 며칠 동안 파티에 들어갈 수 없어요",
  barsFromBuying: "구매 제한: 모두 페빗를 살 수 없어요",
  game: "게임 별무리 연대기",
  nextDice: "다음 주사위: 판정마다 하나씩 쓰는 합계의 목록, 2에서 20까지. 예: [20, 3]",
  partyCompanions: "파티챗 동료: 새 파티에 몇 명이 함께하는지, 0이면 자리를 비워 둬요",
  clock: "출석과 웰컴 미션의 시계: 비우면 지금이에요. 예: 2027-01-05T08:00+09:00",
  hasAttendedElsewhere: "오늘은 다른 계정으로 이미 출석한 것으로 보기",
  failedPictures: "실패하는 그림의 비율: 0에서 1까지",
  failedEpilogues: "실패하는 에필로그의 비율: 0에서 1까지",
  android: "Android, 브라우저",
  ios: "iOS",
  title: "제목",
  subTitle: "설명",
  startTime: "시작",
  endTime: "끝",
  label: "라벨",
  isMandatory: "필수",
  isOn: "켜기",
  payload: "값",
  "contents-app-chatting-max-length": "메시지 길이 제한: 채팅 종류마다 글자 수, 스토리는 episodeChat",
  "contents-app-story-chat-stream-delay": "답변이 이어 보이는 속도: 스탯이 있는 스토리",
  "contents-fe-service-error-alert": "장애 공지: 닫은 공지는 id를 바꿔야 다시 보여요",
};

/**
 * A preset replaces the whole list of faults, as lists aren't merged into the state, so the empty
 * one clears them. The path only has to be part of the request's path, so `/api/` affects all API
 * requests. Without `times`, a preset lasts until another is chosen. The page's own requests go to
 * `/operator/` and still work, so a fault can be taken back here.
 */
const FAULTS = {
  정상: [],
  느리게: [{ path: "/api/", delayMs: 2000 }],
  "서버 오류": [{ path: "/api/", status: 500 }],
  "연결 끊김": [{ path: "/api/", drop: "before" }],
};

/** What the next answer of any chat fails with. */
const ANSWER_FAULTS = {
  "페빗 부족": { statusCode: 402, message: "페빗가 부족해요" },
  "모드 종료": { statusCode: 410, message: "대화 모드가 종료되었어요" },
  "막힌 작품": { statusCode: 403, message: "플레이가 제한된 작품이에요" },
  "메시지 거절": { statusCode: 400, message: "보낼 수 없는 내용이 있어요" },
};

/**
 * The colour variables aren't set here, so the surrounding page has to define them. Floating the
 * legend takes it off the border of its fieldset and makes it a normal row of the grid. The result
 * bar is hidden as long as it has no text, so scripts show it just by writing to it.
 */
const STYLE = `
main { max-width: 640px; margin: 0 auto; padding: 24px 20px 80px; display: grid; gap: 12px; }
h1 { margin: 0; font-size: 22px; }
fieldset { display: grid; gap: 8px; margin: 0; padding: 16px; border: 0; border-radius: 12px; background: var(--raised); }
fieldset fieldset { padding: 8px 0 0 12px; border-left: 2px solid var(--surface); border-radius: 0; }
legend { float: left; font-weight: 700; }
label { display: flex; align-items: center; justify-content: space-between; gap: 16px; min-height: 40px; }
input:not([type=checkbox]), textarea { width: 60%; padding: 8px 12px; border: 0; border-radius: 8px; background: var(--surface); }
input[type=checkbox] { width: 22px; height: 22px; accent-color: #FF4432; }
textarea { height: 96px; font: 13px/1.5 ui-monospace, monospace; }
button { padding: 8px 14px; border: 0; border-radius: 8px; color: var(--surface); background: var(--text); }
#result { position: fixed; inset: auto 0 0; padding: 16px; text-align: center; background: var(--surface); }
#result:empty { display: none; }`;

/**
 * `draw` calls itself for objects that aren't empty; lists and empty objects become JSON text. An
 * edit is written into its parent and passed upwards, so the whole top-level value is saved:
 * changing the speed to 2 sends `answers` with its length and faults, too. Invalid JSON only shows
 * a message and saves nothing. Preset buttons load the state again after saving, since the fields
 * would otherwise keep old values and send them with the next edit. Answer presets get `times: 1`,
 * so they fail a single answer.
 */
const SCRIPT = `
const LABELS = ${toScriptValue(LABELS)};
const FAULTS = ${toScriptValue(FAULTS)};
const ANSWER_FAULTS = ${toScriptValue(ANSWER_FAULTS)};
const form = document.getElementById("state");
const result = document.getElementById("result");
const create = (tag, props, ...children) => {
  const element = Object.assign(document.createElement(tag), props);
  element.append(...children);
  return element;
};

async function save(change) {
  const body = JSON.stringify(change);
  const response = await fetch("/operator/state", { method: "PATCH", headers: { "Content-Type": "application/json" }, body });
  result.textContent = response.ok ? "저장했어요" : "저장하지 못했어요";
}

function createField(value, onChange) {
  if (typeof value === "boolean")
    return create("input", { type: "checkbox", checked: value, onchange: ({ target }) => onChange(target.checked) });
  if (typeof value === "number")
    return create("input", { type: "number", value, onchange: ({ target }) => onChange(Number(target.value)) });
  if (typeof value === "string")
    return create("input", { value, onchange: ({ target }) => onChange(target.value) });
  return create("textarea", {
    value: JSON.stringify(value, null, 1),
    spellcheck: false,
    onchange({ target }) {
      try { onChange(JSON.parse(target.value)); } catch { result.textContent = "JSON 형식이 아니에요"; }
    },
  });
}

function draw(name, value, onChange) {
  const label = LABELS[name] ?? name;
  const isGroup = value && !Array.isArray(value) && typeof value === "object" && Object.keys(value).length > 0;
  if (!isGroup) return create("label", {}, label, createField(value, onChange));
  const rows = Object.entries(value).map(([key, child]) =>
    draw(key, child, (next) => { value[key] = next; onChange(value); }));
  return create("fieldset", {}, create("legend", {}, label), ...rows);
}

async function show() {
  const state = await (await fetch("/operator/state")).json();
  form.replaceChildren(...Object.entries(state).map(([name, value]) => {
    const row = draw(name, value, (next) => save({ [name]: next }));
    return row.tagName === "FIELDSET" ? row : create("fieldset", {}, row);
  }));
  const createButtons = (title, presets, toChange) => {
    const buttons = Object.entries(presets).map(([textContent, preset]) =>
      create("button", { textContent, onclick: () => save(toChange(preset)).then(show) }));
    return create("div", {}, title, ...buttons.flatMap((button) => [" ", button]));
  };
  const failAnswer = (isHalfway) => (fault) => ({ answers: { faults: [{ ...fault, isHalfway, times: 1 }] } });
  form.append(create("fieldset", {},
    create("legend", {}, "장애 내기"),
    createButtons("모든 요청:", FAULTS, (faults) => ({ faults })),
    createButtons("다음 답변이 한 번:", ANSWER_FAULTS, failAnswer(false)),
    createButtons("다음 답변을 쓰다가 한 번:", ANSWER_FAULTS, failAnswer(true))));
}
document.getElementById("mission-step").onclick = async () => {
  const response = await fetch("/operator/mission-steps", { method: "POST" });
  result.textContent = response.ok ? "완료로 바꿨어요. 앱을 다시 열면 보여요" : "바꾸지 못했어요";
};
void show();`;

/** Form for the operator's state. Changes are saved immediately. */
export const drawOperatorPage = () =>
  drawPage({
    title: "운영자",
    style: STYLE,
    body: `<main>
<h1>운영 스위치</h1>
<div>값을 바꾸면 바로 저장되고, 열려 있는 앱에 반영돼요.</div>
${PUSH_FORM}
<fieldset><button id="mission-step">웰컴 미션: 지금 단계를 모두 완료로 바꾸기</button></fieldset>
<div id="state" style="display: contents"></div>
</main>
<div id="result" role="status"></div>`,
    script: SCRIPT + PUSH_SCRIPT,
  });
