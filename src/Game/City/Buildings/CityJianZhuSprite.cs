namespace Fenggu.Game;

/// <summary>The card of one building slot: lit when it is built, grey while the city is too small for it.</summary>
public sealed class CityJianZhuSprite : Button
{
    static readonly Color Built = Color.Bytes(67, 255, 0), Dim = Color.Bytes(180, 180, 180), OutOfReach = Color.Bytes(86, 86, 86);

    readonly Stack Light = new() { Background = new Surface(Color.Clear, 4, Theme.Gold, 3), Margin = 10 };
    readonly Picture picture = new(null, 116, 116);
    readonly Text NameLabel = new("", Theme.Large) { Face = FontFace.Brush, Align = Align.Center, Wrap = false, LineSpacing = 1.2f };
    readonly Text policy = new("", 32) { Align = Align.Center, Wrap = false, LineSpacing = 1.2f };
    readonly Text OtherInfo = new("", Theme.Small) { Align = Align.Center, Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };
    readonly ProgressBar JinDuBar = new() { Height = 10, Margin = (10, 0), Track = Color.Black, Fill = Art.BarFill(Theme.Gold) };
    readonly Action<M_S_CityJianZhu> chosen;
    M_S_CityJianZhu? shown;

    public CityJianZhuSprite(Action<M_S_CityJianZhu> chosen)
    {
        this.chosen = chosen;
        Clicked = OnClick;
        Skin = new(default(Surface), new Surface(Color.White.WithAlpha(0.14f), 12));
        var middle = new HBox(2) { picture, policy.Grown() };
        Add(Light, new VBox { Justify = Align.Center, Padding = (20, 0), Children = { NameLabel, middle, OtherInfo, JinDuBar } });
    }

    /// <summary>For one who may build: what it would cost, in red where the city can't pay.</summary>
    public bool ShowsPrice { get; init; }

    public static Color GetColor(CityGuiMo scale) => scale switch
    {
        CityGuiMo.小 => Color.Bytes(20, 47, 64),
        CityGuiMo.中 => Color.Bytes(50, 26, 58),
        _ => Color.Bytes(109, 77, 28),
    };

    public void Init(M_S_CityJianZhu slot)
    {
        shown = slot;
        var status = slot.f_status;
        var city = M_S_City.Require(slot.f_cityname);
        var price = ZhengCe.XiuJianZiJin(slot);
        var isTooLarge = status == BuildStatus.未修建 && slot.f_guimo > city.f_guimo;
        IgnoresPointer = false;
        Background = Art.Tinted(Art.Chip, isTooLarge ? OutOfReach : GetColor(slot.f_guimo));
        NameLabel.Value = slot.f_jianzhu.f_showname;
        NameLabel.Color = isTooLarge ? Dim : Theme.Cream;
        policy.Value = $"{slot.f_jianzhu.f_type}\n{slot.f_jianzhu.f_zhengce_showname}";
        policy.Color = NameLabel.Color.WithAlpha(0.9f);
        picture.Path = slot.f_jianzhu.IconSprite();
        picture.Grey = isTooLarge;
        Light.Active = status == BuildStatus.已修建;
        JinDuBar.Active = status == BuildStatus.修建中;
        JinDuBar.Value = slot.f_buildpercent / 100f;
        (OtherInfo.Value, OtherInfo.Color) = status switch
        {
            BuildStatus.已修建 => ("已修建", Built),
            BuildStatus.修建中 => ($"修建中：{slot.f_buildpercent}%", Theme.Gold),
            _ when ShowsPrice && !isTooLarge => ($"未修建 {price}", price > city.f_zijin ? CityPage._Alert : Theme.Cream),
            _ => ("未修建", Dim),
        };
    }

    public void OnClick()
    {
        if (shown != null) chosen(shown);
    }

    public void SetNull()
    {
        shown = null;
        IgnoresPointer = true;
        Background = Art.Well;
        picture.Path = null;
        NameLabel.Value = "";
        policy.Value = "";
        OtherInfo.Value = "";
        Light.Active = false;
        JinDuBar.Active = false;
    }
}
