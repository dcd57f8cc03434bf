namespace Fenggu.Game;

/// <summary>身份: a general's standing in his faction.</summary>
public enum ShenFen { 君主 = 0, 都督 = 1, 太守 = 2, 郡尉 = 3, 郡丞 = 4, 一般 = 5, 在野 = 6 }

/// <summary>官阶: the official grades. 无, a ruler's, is the largest value and passes every test for "at least".</summary>
public enum GuanJie { 九品 = 0, 八品 = 1, 七品 = 2, 六品 = 3, 五品 = 4, 四品 = 5, 三品 = 6, 二品 = 7, 一品 = 8, 无 = 9 }

/// <summary>职业: the careers.</summary>
public enum ZhiYe { 武官 = 0, 文臣 = 1, 谋士 = 2 }
