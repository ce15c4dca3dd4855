/** A closed set of texts, each reachable under its own name: what is stored, sent and compared is the text itself. */
export type TextEnum<Member extends string> = { readonly [Name in Member]: Name };

export function textEnum<const Member extends string>(...members: Member[]): TextEnum<Member> {
  return Object.fromEntries(members.map((member) => [member, member])) as TextEnum<Member>;
}
