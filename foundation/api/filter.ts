/** Filters for the list calls: with ";" all clauses must match, with "," one of them. */
const quoted = (value: string | number) => `'${String(value).replace(/[\\']/g, "\\$&")}'`;

export const equal = (field: string, value: string | number) => `${field}==${quoted(value)}`;
export const like = (field: string, value: string) => `${field}=ilike=${quoted(value)}`;
export const noneOf = (field: string, values: readonly number[]) =>
  `${field}=out=(${values.join(",")})`;

export const all = (...clauses: string[]) => clauses.join(";");
export const any = (...clauses: string[]) => `(${clauses.join(",")})`;
