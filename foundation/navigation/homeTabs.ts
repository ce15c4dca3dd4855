/** The tabs inside the route "HomePage"; each can be opened by its own name. */
export const homeTabs: readonly string[] = ["Home", "myBuddy", "moreFunction", "IoT", "Setting"];
