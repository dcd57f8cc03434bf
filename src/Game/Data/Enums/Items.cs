namespace Fenggu.Game;

/// <summary>The grades of items, materials and policies.</summary>
public enum Rare { 下品 = 0, 凡品 = 1, 上品 = 2, 珍品 = 3, 逸品 = 4 }

/// <summary>The kinds of item.</summary>
public enum ItemType
{
    武器 = 0, 盔甲 = 1, 书籍 = 2, 宝物 = 3, 骏马 = 4, 佩剑 = 5, 佩刀 = 6, 大刀 = 7, 长兵 = 8, 弓 = 9, 史书 = 10, 经书 = 11, 诸子 = 12,
    文集 = 13, 天书 = 14, 乐器 = 15, 美酒 = 16, 丹药 = 17,
}

/// <summary>The tint of an item's icon.</summary>
public enum BaoWuColor { 棕 = 0, 黄 = 1, 白 = 2, 黑 = 3, 红 = 4, 绿 = 5, 蓝 = 6, 紫 = 7 }

/// <summary>马: a horse's coat.</summary>
public enum MaColor { 棕 = 0, 黄 = 1, 白 = 2, 黑 = 3, 红 = 4 }
