// The storage refuses to grow beyond 6 MB unless the build says otherwise. A member's 40 well-used tools take half of that,
// and twice as much while an update rewrites them.
const { withGradleProperties } = require("expo/config-plugins");

const name = "AsyncStorage_db_size_in_MB";

module.exports = (config) =>
  withGradleProperties(config, (mod) => {
    mod.modResults = [
      ...mod.modResults.filter((entry) => entry.type !== "property" || entry.key !== name),
      { type: "property", key: name, value: "50" },
    ];
    return mod;
  });
