module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform) === "web";
  const isTest = api.env("test");
  // Browsers run animations beside the rest: they don't need them as texts, too.
  const worklets = [
    "react-native-worklets/plugin",
    { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
  ];
  return {
    presets: [["babel-preset-expo", { web: { worklets: isTest } }]],
    plugins: [
      // Jest can't load modules on demand by itself.
      ...(isTest ? ["@babel/plugin-transform-dynamic-import"] : []),
      ...(isWeb && !isTest ? [worklets] : []),
    ],
  };
};
