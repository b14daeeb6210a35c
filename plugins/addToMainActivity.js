const { AndroidConfig } = require('expo/config-plugins');

const END = /\}\s*$/;

/** Adds a method to the generated activity, the only one that Android's app has. */
module.exports = function addToMainActivity({ modResults }, method, imports) {
  const { contents } = modResults;
  if (!END.test(contents)) throw new Error(`The native project doesn't match ${END}`);
  modResults.contents = AndroidConfig.CodeMod.addImports(
    contents.replace(END, () => `${method}}\n`),
    imports,
  );
};
