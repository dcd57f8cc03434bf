namespace Fenggu.Game;

/// <summary>A city's row in a duty's list. A click sets out for it.</summary>
public sealed class HuoDongCityOption : Button
{
    public const float RowHeight = 124;

    readonly Text CityName = new("", 50) { Face = FontFace.Brush, Wrap = false, ShrinkToFit = true, Width = 160 };
    readonly Chip owner = new() { Width = 184 };
    readonly Text JiangLi = new("", 36) { Grow = 1, LineSpacing = 1.25f, MaxHeight = 100, ShrinkToFit = true };
    readonly Text LuCheng = new("", 36) { Wrap = false, Align = Align.End, LineSpacing = 1.25f };
    readonly Text InCD = new("", Theme.Small, Theme.Vermilion) { Wrap = false, Align = Align.End, LineSpacing = 1.25f };

    public HuoDongCityOption()
    {
        Skin = Skins.Card;
        Padding = (32, 0);
        Add(new HBox(22) { CityName, owner, JiangLi, new VBox { LuCheng, InCD }.With(column => column.MinWidth = 220) });
    }

    public HuoDongCityInfo _Info { get; private set; } = null!;

    public void initXunCheng(HuoDongCityInfo info, Action<HuoDongCityInfo> action) => Show(info, "特殊获得：", action);

    public void initBiWu(HuoDongCityInfo info, Action<HuoDongCityInfo> action) => Show(info, "生产图纸：", action);

    public void initMuBing(HuoDongCityInfo info, Action<HuoDongCityInfo> action) => Show(info, "", action);

    void Show(HuoDongCityInfo info, string rewardLabel, Action<HuoDongCityInfo> action)
    {
        var faction = info.City.GetShiLi();
        _Info = info;
        CityName.Value = info.City.ShowName();
        AccessibleName = CityName.Value;
        owner.Show(faction?.ShowName() ?? "无主", faction?.Pigment() ?? Theme.Faded);
        JiangLi.Value = rewardLabel + info.Reward;
        LuCheng.Value = "路程：" + info.GetLuCheng();
        InCD.Active = info.InCD;
        InCD.Value = $"准备时间：{info.CDTime}天";
        Clicked = () => action(info);
    }
}
