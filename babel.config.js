module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform) === "web";
  const isTest = api.env("test");
  // Browsers don't need the worklets' source code.
  const worklets = [
    "react-native-worklets/plugin",
    { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
  ];
  return {
    presets: [["babel-preset-expo", { web: { worklets: isTest } }]],
    plugins: [
      // Jest doesn't support dynamic imports.
      ...(isTest ? ["@babel/plugin-transform-dynamic-import"] : []),
      ...(isWeb && !isTest ? [worklets] : []),
    ],
  };
};
