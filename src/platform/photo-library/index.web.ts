/*
 * Saves a picture as a browser download, which needs no permission.
 */
import { downloadMemoryFile } from '../cache-files/memory-files';

export const requestPhotoWritePermission = async (): Promise<boolean> => true;

export const addToPhotoLibrary = async (uri: string): Promise<void> => downloadMemoryFile(uri);
