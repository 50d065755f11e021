export const ThemeName = { dark: "다크 모드", light: "라이트 모드", system: "시스템 설정" } as const;
