// Coins are grouped the same way in every language.
export const formatCoins = (coins: number): string => coins.toLocaleString('en-US');
