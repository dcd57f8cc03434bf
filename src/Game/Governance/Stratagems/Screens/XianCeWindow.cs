namespace Fenggu.Game;

/// <summary>献策: the open proposals, one at a time, over a row of those who made them.</summary>
[Help("献策")]
public sealed class XianCeWindow : HallPage
{
    const float SlideSeconds = 0.25f, SlideWay = 1080;

    readonly Stack sheet = new() { Grow = 1, Clip = true };
    readonly HBox Dots = new(12) { Justify = Align.Center, Grow = 1 };
    readonly EdictTokens zhengLings;
    readonly Field funds = new("城市资金");
    List<M_S_XianCe> XianCes = [];

    public XianCeWindow()
    {
        Title = "献策";
        zhengLings = new EdictTokens(UpdateZhengLing) { Slots = 8, Offer = (Tokens: 3, Below: 11), TokenSize = 52 };
        Header.Add(funds.Sized(width: 380), zhengLings);
        Body.Add(sheet, new HBox
        {
            IconButton.Left("上一条", Pre).With(button => button.Shortcut = Key.Left),
            Dots,
            IconButton.Right("下一条", Next).With(button => button.Shortcut = Key.Right),
        });
    }

    public int Index { get; private set; }

    public void init()
    {
        XianCes = XianCeManager.Open;
        Dots.Add(XianCes.Select((proposal, index) => new XianCeDot(proposal, () => Turn(index, Math.Sign(index - Index)))));
        SetIndex(0);
        UpdateZhengLing();
    }

    public void SetIndex(int index)
    {
        Index = index;
        sheet.DestroyChildren();
        sheet.Add(new XianCeOption()).init(XianCes[index], index, XianCes.Count);
        UpdateDot();
    }

    public void UpdateDot()
    {
        foreach (var (place, dot) in Dots.Children.Cast<XianCeDot>().Index()) dot.changePage(isShown: place == Index);
    }

    public void Pre() => Turn((Index + XianCes.Count - 1) % XianCes.Count, -1);

    public void Next() => Turn((Index + 1) % XianCes.Count, 1);

    public void UpdateZhengLing()
    {
        funds.Value = $"{Domain.Home.f_zijin}";
        zhengLings.Show();
    }

    void Turn(int index, int way)
    {
        SetIndex(index);
        var page = sheet.Children[0];
        page.Position = new(way * SlideWay, 0);
        page.MoveTo(Vector2.Zero, SlideSeconds);
    }
}

/// <summary>A proposal's place in the row: the face of the one who made it, and its kind.</summary>
public sealed class XianCeDot : Button
{
    public XianCeDot(M_S_XianCe proposal, Action chosen) : base(chosen)
    {
        AccessibleName = proposal.f_xiance.f_caozuo;
        Width = 186;
        Padding = (8, 12);
        var work = new Text(AccessibleName, Theme.Small) { Align = Align.Center, Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f };
        Add(new VBox(2) { new PortraitFrame(96, path: proposal.f_tian_wujiang?.TouXiang()).Aligned(Align.Center), work });
    }

    public void changePage(bool isShown) => Skin = isShown ? Skins.ChosenCard : Skins.Glimmer;
}
