namespace Fenggu.Game;

/// <summary>The grades of items, materials and policies.</summary>
public enum Rare { 下品, 凡品, 上品, 珍品, 逸品 }

/// <summary>The kinds of item.</summary>
public enum ItemType { 武器, 盔甲, 书籍, 宝物, 骏马, 佩剑, 佩刀, 大刀, 长兵, 弓, 史书, 经书, 诸子, 文集, 天书, 乐器, 美酒, 丹药 }

/// <summary>The tint of an item's icon.</summary>
public enum BaoWuColor { 棕, 黄, 白, 黑, 红, 绿, 蓝, 紫 }

/// <summary>马: a horse's coat.</summary>
public enum MaColor { 棕, 黄, 白, 黑, 红 }
