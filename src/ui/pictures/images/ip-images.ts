/*
 * Offers two bundled figures, one for masters and one for regular users.
 */
import master from '@/assets/ip/master.webp';
import regularUser from '@/assets/ip/regular-user.webp';

export const ipImages = { master, regularUser } as const;
