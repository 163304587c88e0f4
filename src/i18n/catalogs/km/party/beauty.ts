/**
 * Khmer labels for the face retouching controls of a video room: three tabs, the individual
 * adjustments and the compare, off and close actions. The inner tabs.beauty is a tab name, while
 * the outer beauty holds the whole panel.
 */
export const beauty = {
  videoRoom: {
    beauty: {
      tabs: {
        beauty: 'សម្រស់',
        shape: 'រាងមុខ',
        adjust: 'កែតម្រូវ',
      },
      off: 'បិទ',
      compare: 'ប្រៀបធៀប',
      close: 'បិទការកំណត់សម្រស់',
      smooth: 'រលោង',
      brighten: 'ភ្លឺ',
      redness: 'ផ្កាឈូក',
      sharpen: 'ច្បាស់',
      slimFace: 'មុខស្ដើង',
      slimNose: 'ច្រមុះស្ដើង',
      noseLength: 'ប្រវែងច្រមុះ',
      bigEyes: 'ភ្នែកធំ',
      mouth: 'មាត់',
      chin: 'ចង្កា',
      jaw: 'ថ្គាម',
      cheekbone: 'ថ្ពាល់',
      hairline: 'ជើងសក់',
      lady: 'នារី',
      gentleman: 'បុរស',
    },
  },
};
