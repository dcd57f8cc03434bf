namespace Fenggu.Game;

/// <summary>通缉: the posters of the year's wanted men. A click sets out for the hiding place.</summary>
public sealed class TongJiListWindow : Window
{
    public TongJiListWindow() : base(2360)
    {
        Title = "通缉";
        var criminals = WantedMen.All;
        var none = DutyTexts.NotYetOpen(WuGuanManager._通缉, "榜上眼下无人，来年再看。");
        if (criminals.Count == 0) Body.Add(new Text(none, Theme.Large, Theme.Faded) { Align = Align.Center, MinHeight = 300 });
        else ShowOptions(criminals);
    }

    public void ShowOptions(List<M_S_WuJiang> criminals) =>
        Body.Add(new Grid(5, 18) { criminals.Select(criminal => new TongJiListOption(criminal, GoCity)) });

    public void GoCity(M_S_WuJiang criminal)
    {
        Close();
        TargetLocation.SetCityTarget(criminal.f_suozai, criminal.f_sheshi);
    }
}

/// <summary>One poster: his face, how dangerous he is, where he hides and the price on his head.</summary>
public sealed class TongJiListOption : Button
{
    readonly Text LuCheng = Line("");

    public TongJiListOption(M_S_WuJiang criminal, Action<M_S_WuJiang> action) : base(() => action(criminal))
    {
        Skin = Skins.Card;
        Padding = 22;
        AccessibleName = criminal.FullName();
        var (danger, color) = WantedMen.Danger(criminal);
        var city = M_S_City.Require(criminal.f_suozai);
        var bounty = WantedMen.Bounties(criminal).FirstOrDefault();
        var name = new Text(criminal.FullName(), 60) { Face = FontFace.Brush, Vertical = true, Wrap = false, LineSpacing = 1.1f };
        LuCheng.Value = DutyTexts.DaysTo(city.f_city.f_pos);
        Add(new VBox(2)
        {
            new HBox(20) { new PortraitFrame(240, 280, criminal.BanShen()), new VBox(10) { new Seal("缉", 64), name } }
                .With(head =>
                {
                    head.Justify = Align.Center;
                    head.Align = Align.Start;
                }),
            Line(danger, color),
            new HBox(20) { Justify = Align.Center, Children = { Line($"{city.ShowName()}-{criminal.f_sheshi}"), LuCheng } },
            new Divider(),
            Line(bounty?.Treasure() is { } item ? $"{item.f_itemtype}:{bounty.ColoredName()}" : "—"),
        });
    }

    /// <summary>The days along the roads, in place of the estimate. The search is too slow to make for a whole list.</summary>
    public void CountLuCheng(M_G_City city)
    {
        var here = Option.I.f_worldpos;
        LuCheng.Value = DayWords.Of(here == city.f_pos ? 0 : CamaraManager.GetMoveDay(BigMapMove.findPath(here, city.f_pos).weight));
    }

    static Text Line(string words, Color? color = null) =>
        new(words, Theme.Small, color) { Align = Align.Center, Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f };
}
