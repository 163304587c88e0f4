export function LiveGiftPresentationHost() {
  return null;
}
