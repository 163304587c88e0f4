/** Says where, and never what: the kit's values hold signatures and people's messages. */
export const logTrouble = (place: string) => console.warn(`[Stavix ${place}] warn`);
