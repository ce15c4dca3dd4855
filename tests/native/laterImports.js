/** Turns `import()` into `require`, as Node's own one reads no code that Babel made for the tests. */
module.exports = () => ({
  name: "later-imports",
  pre(file) {
    file.set("@babel/plugin-proposal-dynamic-import", true);
  },
});
