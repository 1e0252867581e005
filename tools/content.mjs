console.log('No content yet.');
