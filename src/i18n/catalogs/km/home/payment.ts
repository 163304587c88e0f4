export const payment = { payment: { termsLink: 'កិច្ចព្រមព្រៀងបញ្ចូលកាក់' } };
