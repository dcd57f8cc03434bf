namespace Fenggu.Game;

/// <summary>The year's bandit lairs, nearest first.</summary>
public sealed class QiangDaoListWindow : DutyListWindow
{
    public QiangDaoListWindow() : base("剿匪", DutyTexts.Icon(WuGuanManager._剿匪), DutyFight.Days, "城外山寨",
        "资金 · 粮食 · 宝物 · 生产图纸", "群盗啸聚山林，劫掠所积甚丰。可邀同僚、下属至多四人，合兵进剿。\n路程只算到近旁的城池。") =>
        ShowRows<QiangDaoListOption, QiangDaoInfo>(
            [.. Lairs.All.OrderBy(lair => DutyTexts.Distance(lair.f_pos)).Select(lair => new QiangDaoInfo(lair))],
            (row, info) => row.init(info, GoPoint),
            DutyTexts.NotYetOpen(WuGuanManager._剿匪, "四境清平，来年再探匪情。"));

    public void GoPoint(QiangDaoInfo info)
    {
        Close();
        TargetLocation.SetMapPointTarget(info.MapPoint);
    }
}

/// <summary>A lair's row.</summary>
public sealed class QiangDaoListOption : Button
{
    readonly HBox cells = new(22);

    public QiangDaoListOption()
    {
        Skin = Skins.Card;
        Padding = (32, 0);
        Add(cells);
    }

    public void init(QiangDaoInfo info, Action<QiangDaoInfo> action)
    {
        static Text Line(string words) => new(words, 36) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.25f };
        var name = new Text(info.MapPoint.f_showname, 46) { Face = FontFace.Brush, Wrap = false, ShrinkToFit = true, LineSpacing = 1.15f };
        AccessibleName = info.MapPoint.f_showname;
        Clicked = () => action(info);
        cells.DestroyChildren();
        cells.Add(
            new VBox { name, info.Danger() }.Sized(width: 340),
            new VBox { Line($"人数：{info.RenShu}人"), Line("获得：" + info.Reward) }.Grown(),
            Line("路程：" + info.GetLuCheng()));
    }
}
