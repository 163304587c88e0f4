let announce = () => {};

/** Resolves when the launch picture has made way for the first page. What is loaded ahead waits for it. */
export const firstPageInView = new Promise<void>((resolve) => {
  announce = resolve;
});

export const announceFirstPage = (): void => announce();
