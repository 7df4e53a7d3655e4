/** How many retailers a category offers. */
export const retailersAvailable = (count: number) => `${count} retailers available`;
