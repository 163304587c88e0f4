// From version 24 on Node has a browser's locks. A window that closes gives its own back; what a test leaves undone
// would keep them from all that follow.
Object.defineProperty(navigator, 'locks', { value: undefined });
