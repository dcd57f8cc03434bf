namespace Fenggu.Game;

/// <summary>势力商品: the kind of goods in the faction's storehouse.</summary>
public enum ShiLiShangPinType { 材料 = 0, 图纸 = 1, 书籍 = 2 }
