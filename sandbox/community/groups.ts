/*
 * Keeps which poster each region shows and draws its QR code from the region and revision alone.
 * No picture is stored: whoever needs one has it drawn again.
 */
import type { CommunityDisplay, CommunityRegion } from '@orlavo/shared-types/community';
import { toBuffer } from 'qrcode';
import { mediaUrl } from '../media';
import { shelf } from '../store';

const QR_SIZE = 512;

/** The revision of each region's poster; null while it has none. */
export const revisions = shelf((): Record<CommunityRegion, number | null> => ({ mainland: 1, overseas: 3 }));

/** What the QR code says. */
export const groupLink = (region: CommunityRegion, revision: number) =>
  `https://groups.orlavo.example/${region}/${revision}`;

export const drawQrCode = (region: CommunityRegion, revision: number) =>
  toBuffer(groupLink(region, revision), { width: QR_SIZE, margin: 3, color: { dark: '#240A4A' } });

/**
 * The size is measured on a fresh drawing with the same settings as the one served, so both must
 * go through drawQrCode to agree.
 */
export const displayOf = async (region: CommunityRegion, revision: number): Promise<CommunityDisplay> => ({
  id: `community_${region}group`,
  region,
  revision,
  qrImageUrl: mediaUrl(`community/${region}/${revision}/qr.png`),
  mimeType: 'image/png',
  byteSize: (await drawQrCode(region, revision)).length,
  width: QR_SIZE,
  height: QR_SIZE,
});
