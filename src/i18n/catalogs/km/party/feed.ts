export const feed = {
  stats: { experience: 'បទពិសោធន៍', users: 'អ្នកប្រើ' },
};
