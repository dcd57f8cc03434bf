namespace Fenggu.Game;

/// <summary>委任发展: the development that a ruling player asks of a governor.</summary>
public enum CityWeiRenFaZhen { 均衡 = 0, 军备 = 1, 内政 = 2 }
