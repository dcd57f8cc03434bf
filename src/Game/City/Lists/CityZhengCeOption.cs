namespace Fenggu.Game;

/// <summary>政策: the row of a building's policy, faded while it is not in force.</summary>
public sealed class CityZhengCeOption : Button
{
    public const float RowHeight = 132;

    static readonly Color Idle = Color.Bytes(128, 128, 128, 128), InForce = Color.Bytes(75, 75, 75);

    readonly Picture edict = new(null, 108, 108);
    readonly Text ZhengCeName = new() { Wrap = false }, SheShiName = new("", 36) { Wrap = false };
    readonly Text effect = new("", Theme.Small, Theme.Faded) { Wrap = false, ShrinkToFit = true };
    readonly Text state = new("", Theme.Small) { Wrap = false };
    M_S_CityJianZhu? _CityJianZhu;

    public CityZhengCeOption()
    {
        Skin = Skins.Glimmer;
        Padding = (28, 0);
        Clicked = OnClick;
        Add(new HBox(20) { edict, new VBox { new HBox(8) { ZhengCeName, SheShiName }, effect }.Grown(), state });
    }

    public void init(M_S_CityJianZhu cityJianZhu, int index)
    {
        _CityJianZhu = cityJianZhu;
        var kind = cityJianZhu.f_jianzhu;
        ZhengCeName.Value = kind.f_zhengce_showname;
        SheShiName.Value = $"【{kind.f_showname}】";
        effect.Value = kind.f_zhengce_desc;
        (ZhengCeName.Color, SheShiName.Color) = cityJianZhu.f_is_zhengce_active ? (kind.f_zhengce_rare.NameColor(), InForce) : (Idle, Idle);
        edict.Path = kind.PolicySprite();
        edict.Grey = !cityJianZhu.f_is_zhengce_active;
        (state.Value, state.Color) = ZhengCeWindow.Staffing(cityJianZhu);
        Background = index % 2 == 1 ? Theme.Stripe : Color.Clear;
    }

    public void OnClick() => GameWindow.ShowZhengCeWindow().init(_CityJianZhu!);
}
