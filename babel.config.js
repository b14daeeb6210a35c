module.exports = function (api) {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest can't load modules later by itself.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
