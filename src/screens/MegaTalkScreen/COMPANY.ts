/** Who sells, as the law wants it told. */
export const COMPANY = {
  NAME: process.env.EXPO_PUBLIC_COMPANY_NAME ?? "주식회사 타비오",
  REPRESENTATIVE: process.env.EXPO_PUBLIC_COMPANY_REPRESENTATIVE ?? "대표 한서윤",
  PHONE: process.env.EXPO_PUBLIC_COMPANY_PHONE ?? "02-0000-0100",
  REGISTRATION: process.env.EXPO_PUBLIC_COMPANY_REGISTRATION ?? "000-00-00100",
  ADDRESS: process.env.EXPO_PUBLIC_COMPANY_ADDRESS ?? "서울특별시 성동구 이야기로 10, 3층",
  RIGHTS: process.env.EXPO_PUBLIC_COMPANY_RIGHTS ?? "© 타비오. 모든 권리를 보유합니다.",
};
