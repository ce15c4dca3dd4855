export const points = {
  title: "Points",
  balance_points: "Points balance",
  total_points: "Points earned",
  used_points: "Points used",
  will_expire: "Points that expire soon",
  point_policy: "Point Policy",
};
