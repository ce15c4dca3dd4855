/**
 * Turns `import()` into `require`, because Node's own `import()` can't load code that Babel has compiled for the tests.
 */
module.exports = () => ({
  name: "later-imports",
  pre(file) {
    file.set("@babel/plugin-proposal-dynamic-import", true);
  },
});
