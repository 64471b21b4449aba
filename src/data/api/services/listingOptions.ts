/** Grades of a used car's condition, best first. */
export const usedCarConditions = [
  {
    Name: 'Great',
    NameAr: 'ممتازة',
    NameDetial: 'All mechanical and electrical systems work perfectly.',
    NameDetialAr: 'جميع الأنظمة الميكانيكية والكهربائية تعمل بشكل مثالي.',
  },
  {
    Name: 'Very Good',
    NameAr: 'جيدة جدا',
    NameDetial: 'May need some maintenance; the major systems work fine.',
    NameDetialAr: 'قد تحتاج إلى بعض الصيانة، والأنظمة الرئيسية تعمل بشكل جيد.',
  },
  {
    Name: 'Good',
    NameAr: 'جيدة',
    NameDetial: 'Needs maintenance that can be costly, and follow-up.',
    NameDetialAr: 'تحتاج إلى صيانة قد تكون مكلفة وإلى متابعة.',
  },
  {
    Name: 'Average',
    NameAr: 'متوسطة',
    NameDetial: 'May need costly repairs; highly worn.',
    NameDetialAr: 'قد تحتاج إلى إصلاحات مكلفة، والاستهلاك فيها عالٍ.',
  },
  {
    Name: 'Fair',
    NameAr: 'مقبولة',
    NameDetial: 'Needs various maintenance and repairs of mechanics, electrics and body.',
    NameDetialAr: 'تحتاج إلى صيانة وإصلاحات متعددة في الميكانيك والكهرباء والهيكل.',
  },
];
