module.exports = () => globalThis.standIns.close();
