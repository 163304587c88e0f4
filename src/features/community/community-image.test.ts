/*
 * Runs saveCommunityImage three times against a mocked photo library and a file store held in
 * memory. The runs go from refused permission to a failing library to success, and the mock
 * answers queued in one step carry over into the next, so their order counts.
 */
import { expect, it, vi } from 'vitest';
import { memoryFiles } from '@/platform/cache-files/memory-files';
import { addToPhotoLibrary, requestPhotoWritePermission } from '@/platform/photo-library';
import { PERMISSION_DENIED, saveCommunityImage } from './community-image';

vi.mock('@/platform/photo-library');

it('takes no snapshot without permission, and leaves no file whatever the library does', async () => {
  const capture = vi.fn(async () => btoa('poster'));
  const save = () => saveCommunityImage({ revision: 4 }, capture);

  // Only the first request is refused; the two later saves get true.
  vi.mocked(requestPhotoWritePermission).mockResolvedValueOnce(false).mockResolvedValue(true);
  await expect(save()).rejects.toThrow(PERMISSION_DENIED);
  expect(capture).not.toHaveBeenCalled();

  vi.mocked(addToPhotoLibrary).mockRejectedValueOnce(new Error('full'));
  await expect(save()).rejects.toThrow('full');
  expect(memoryFiles.size).toBe(0);

  // The check sits inside the mock because the file exists only while the library is being called.
  // By the time save resolves it has been deleted.
  vi.mocked(addToPhotoLibrary).mockImplementation(async (uri) =>
    expect(await memoryFiles.get(uri)?.text()).toBe('poster'),
  );
  await save();
  expect(memoryFiles.size).toBe(0);
});
