// The page's own colour stands in for the system's splash: there is nothing to hold or hide.
export function holdSplash(): void {}

export function hideSplash(): void {}

export function hideNativeLaunchAnimation(): void {}
