import { render } from "@testing-library/react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { useThemeContext } from "./ThemeProvider";
import { withForcedTheme } from "./withForcedTheme";

test("a forced theme applies to the app's theme and the design system", () => {
  const Probe = () => `${useThemeContext().theme} ${useColors().isDark}`;
  const [Dark, Light] = [withForcedTheme("dark", Probe), withForcedTheme("light", Probe)];
  const { container } = render(
    <ThemeProvider mode="light">
      <Dark />
      {", "}
      <Light />
    </ThemeProvider>,
  );
  expect(container.textContent).toBe("dark true, light false");
});
