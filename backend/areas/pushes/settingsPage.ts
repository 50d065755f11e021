/*
 * Draws an HTML page with a single checkbox, ticked when `isGranted` is true, and a script that
 * sends each change to the server. The state is fixed when the page is drawn; after that the
 * script only writes the outcome of each save into the status line.
 */
import { drawPage } from "../../pages/html";

const STYLE = `
main { max-width: 480px; margin: 0 auto; padding: 24px 20px; display: grid; gap: 12px; }
h1 { margin: 0; font-size: 22px; }
label { display: flex; align-items: center; justify-content: space-between; min-height: 56px; padding: 0 16px; border-radius: 12px; background: var(--raised); }
input { width: 22px; height: 22px; accent-color: #FF4432; }`;

/**
 * Swaps the ending "settings" of the page's own path for "permission", so both routes must stay
 * siblings.
 */
const SCRIPT = `
const address = location.pathname.replace(/settings$/, "permission");
const field = document.querySelector("input");
field.onchange = async () => {
  const body = JSON.stringify({ permission: field.checked ? "granted" : "denied" });
  const answer = await fetch(address, { method: "PUT", headers: { "Content-Type": "application/json" }, body });
  document.querySelector("[role=status]").textContent = answer.ok ? "타비오로 돌아가면 반영돼요" : "저장하지 못했어요";
};`;

/** The app's page in the device's system settings. */
export const drawSettingsPage = (isGranted: boolean) =>
  drawPage({
    title: "기기 설정",
    style: STYLE,
    body: `<main>
<h1>타비오</h1>
<label>알림 허용<input type="checkbox" ${isGranted ? "checked" : ""}></label>
<div role="status"></div>
</main>`,
    script: SCRIPT,
  });
