/**
 * The bow's loops meet at (256, 160), the lid's top edge, and the ribbon runs from there to the
 * bottom.
 */
export const giftOutline = [
  { d: 'M256 104v56h56a56 56 0 1 0-56-56ZM256 104v56h-56a56 56 0 1 1 56-56Z', stroke: 32, filled: false },
  {
    d: 'M96 160h320a32 32 0 0 1 32 32v48a32 32 0 0 1 -32 32h-320a32 32 0 0 1 -32 -32v-48a32 32 0 0 1 32 -32z',
    stroke: 32,
    filled: false,
  },
  { d: 'M416 272v144a48 48 0 0 1-48 48H144a48 48 0 0 1-48-48V272M256 160v304', stroke: 32, filled: false },
];
