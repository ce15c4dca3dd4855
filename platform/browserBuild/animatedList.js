// React Native Web's animations include animated lists, and with them all the code for long lists. No page uses them,
// and the first page has no list at all.
export default undefined;
