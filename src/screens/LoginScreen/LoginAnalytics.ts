import { Analytics } from "@/services/analytics/Analytics";

// biome-ignore lint/complexity/noStaticOnlyClass: groups the events of one feature
export class LoginAnalytics {
  static readonly EVENTS = { CLICK_LOGIN_PAGE_BTN: "click_login_page_btn" } as const;

  static logClickLoginPageBtn({ btn_type }: { btn_type: string }) {
    Analytics.logEvent(LoginAnalytics.EVENTS.CLICK_LOGIN_PAGE_BTN, {
      btn_type,
      feature_name: "login",
      service_detail: "my_page",
    });
  }
}
