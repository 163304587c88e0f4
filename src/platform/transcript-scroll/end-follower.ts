const NEAR_END = 24;

// Knows whether the newest is followed. Only a movement upwards ends that: content that grows moves the end away too.
export function createEndFollower() {
  let lastOffset = 0;
  const follower = {
    isAtEnd: true,
    move(offset: number, distanceToEnd: number) {
      if (distanceToEnd < NEAR_END) follower.isAtEnd = true;
      else if (offset < lastOffset - 1) follower.isAtEnd = false;
      lastOffset = offset;
    },
  };
  return follower;
}
