/** An enum whose values are the same texts as its names, so they can be stored, sent and compared as they are. */
export type TextEnum<Member extends string> = { readonly [Name in Member]: Name };

export function textEnum<const Member extends string>(...members: Member[]): TextEnum<Member> {
  return Object.fromEntries(members.map((member) => [member, member])) as TextEnum<Member>;
}
