namespace Fenggu.Game;

/// <summary>A faction's banner, name and size; it leads to its page.</summary>
public sealed class QingBaoShiLiOption : Button
{
    public QingBaoShiLiOption(M_S_ShiLi shiLi)
    {
        var cities = shiLi.GetCities();
        AccessibleName = shiLi.ShowName();
        Skin = shiLi == ZhuJue.ShiLi ? Skins.ChosenCard : Skins.Card;
        Silent = true;
        Padding = (24, 16);
        Clicked = () => PageJump.From(this, () => GamePage.ShowShiLiInfo(shiLi));
        var size = new Text($"{cities.Count}城 {cities.Sum(city => city.Soldiers()) / 10000f:0.#}万兵", Theme.Small, Theme.Faded)
        {
            Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f,
        };
        Add(new HBox(18) { Banner.Of(shiLi, 76), new VBox { new Text(AccessibleName) { LineSpacing = 1.2f }, size }.Grown() });
    }
}

/// <summary>A notice: its heading and text.</summary>
public sealed class ZhuJueShiLiIIMsgOption : VBox
{
    readonly Text TitleText = new("", color: Theme.Oxblood), DescText = new("", Theme.Small) { Grow = 1, ShrinkToFit = true };

    public ZhuJueShiLiIIMsgOption()
    {
        Padding = (28, 12, 28, 0);
        Add(TitleText, DescText, new Divider());
    }

    public void init(M_S_ShiLiXiaoXi shiLiXiaoXi)
    {
        TitleText.Value = shiLiXiaoXi.f_title;
        DescText.Value = shiLiXiaoXi.f_desc;
        Lookup.LinkNames(this);
    }
}

/// <summary>One line of the chronicle: a heading, an entry, or a blank.</summary>
public sealed class QingBaoLifeOption : Text
{
    public QingBaoLifeOption()
    {
        LineSpacing = 1.05f;
        ShrinkToFit = true;
        VerticalAlign = Align.Center;
    }

    /// <summary>Of the life that is being lived.</summary>
    public void Init(M_S_Life life)
    {
        Show(life.f_is_blank ? "" : life.f_desc, life.f_is_title);
        Lookup.LinkNames(this);
    }

    /// <summary>Of a life that is over, and has lost its colours.</summary>
    public void Init3(HistoryLife life) => Show(life.isBlank ? "" : HistoryManager.NoColor(life.desc), life.isTitle);

    void Show(string words, bool isTitle)
    {
        Value = words;
        Bold = isTitle;
        Color = isTitle ? Theme.Oxblood : Theme.Ink;
        Padding = (isTitle ? 28 : 72, 0, 30, 0);
    }
}
