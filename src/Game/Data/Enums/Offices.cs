namespace Fenggu.Game;

/// <summary>身份: a general's standing in his faction.</summary>
public enum ShenFen { 君主, 都督, 太守, 郡尉, 郡丞, 一般, 在野 }

/// <summary>官阶: the official grades. 无, a ruler's, is the largest value and passes every test for "at least".</summary>
public enum GuanJie { 九品, 八品, 七品, 六品, 五品, 四品, 三品, 二品, 一品, 无 }

/// <summary>职业: the careers.</summary>
public enum ZhiYe { 武官, 文臣, 谋士 }
