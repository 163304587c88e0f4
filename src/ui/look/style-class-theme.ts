// The scales that style classes name. Lengths such as "p-4" are counted in fours without a table, and colours
// are given as they are: "text-[#212121]". The build puts this in place of the class library's own theme,
// which every first visit would load.
const colors = { transparent: 'transparent', black: '#000000', white: '#FFFFFF' };

const share = { full: '100%', auto: 'auto' };

const theme = {
  colors,
  backgroundColor: colors,
  borderColor: { ...colors, DEFAULT: '#E5E7EB' },
  textColor: colors,
  fontSize: {
    xs: ['12px', { lineHeight: '16px' }],
    sm: ['14px', { lineHeight: '20px' }],
    base: ['16px', { lineHeight: '24px' }],
    lg: ['18px', { lineHeight: '28px' }],
    xl: ['20px', { lineHeight: '28px' }],
    '2xl': ['24px', { lineHeight: '32px' }],
    '3xl': ['30px', { lineHeight: '36px' }],
  },
  lineHeight: {
    4: '16px',
    5: '20px',
    6: '24px',
    7: '28px',
    8: '32px',
    none: '1',
    tight: '1.25',
    snug: '1.375',
    normal: '1.5',
    relaxed: '1.625',
    loose: '2',
  },
  letterSpacing: { tight: '-0.025em', normal: '0em', wide: '0.025em' },
  borderRadius: {
    none: '0px',
    sm: '2px',
    DEFAULT: '4px',
    md: '6px',
    lg: '8px',
    xl: '12px',
    '2xl': '16px',
    '3xl': '24px',
    full: '9999px',
  },
  borderWidth: { 0: '0px', DEFAULT: '1px', 2: '2px', 4: '4px' },
  width: share,
  height: share,
  minWidth: share,
  minHeight: share,
  maxWidth: share,
  maxHeight: share,
  inset: share,
  margin: share,
  flex: { 1: '1 1 0%', auto: '1 1 auto', initial: '0 1 auto', none: 'none' },
  flexGrow: { DEFAULT: '1' },
  flexShrink: { DEFAULT: '1' },
};

const resolveTheme = () => ({ theme, plugins: [] });

export default resolveTheme;
