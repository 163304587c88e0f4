/**
 * Khmer home greeting, with separate texts for a known and an unknown name, so a missing {{name}}
 * leaves no gap, plus cards for chat and birth profiles.
 */
export const welcome = {
  welcome: {
    greeting: 'សួស្តី {{name}}',
    greetingWithoutName: 'សួស្តី',
    question: 'ថ្ងៃនេះ តើអ្នកកំពុងគិតអ្វី?',
    talk: {
      title: 'ជជែកជាមួយតួអង្គ',
      text: 'សំឡេងប្រាំ ជំនាញប្រាំ ហើយពួកគេយល់ពីតារាងកំណើតរបស់អ្នក។',
      action: 'ចាប់ផ្តើមជជែក',
    },
    profiles: {
      title: 'ប្រវត្តិកំណើត',
      text: 'របស់អ្នក និងមនុស្សដែលអ្នកស្រលាញ់',
    },
  },
};
