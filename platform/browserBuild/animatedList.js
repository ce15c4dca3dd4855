// The toolkit's animations bring moving lists along, and with them everything about long lists. No page
// has one, and the first page has no list at all.
export default undefined;
