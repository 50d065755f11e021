import type { Account } from "../areas/accounts/accounts";
import { drawPage, escapeHtml, toScriptValue } from "./html";
import { SIGN_IN_SCRIPT } from "./signIn";

const PROVIDERS = { kakao: "카카오", apple: "Apple" };

/** Stands in for the provider's own pages: the person is signed in there already and goes straight through. */
export const drawAuthorizePage = (provider: keyof typeof PROVIDERS, account: Account) =>
  drawPage({
    title: `${PROVIDERS[provider]} 로그인`,
    style: "main { display: grid; place-content: center; min-height: 100dvh; text-align: center; }",
    body: `<main><p id="status">${escapeHtml(account.name ?? "")} 님, ${PROVIDERS[provider]} 계정으로 로그인하고 있어요</p></main>`,
    script: `${SIGN_IN_SCRIPT}
signIn(${toScriptValue(account.id)}).catch(() => {
  document.getElementById("status").textContent = "로그인하지 못했어요. 뒤로 가서 다시 시도해 주세요";
});`,
  });
