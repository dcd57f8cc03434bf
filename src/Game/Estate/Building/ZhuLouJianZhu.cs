namespace Fenggu.Game;

/// <summary>主楼建筑: the tile of a building on the page of the 将军府.</summary>
public sealed class ZhuLouJianZhu : Card
{
    readonly M_S_FuDiSheShi facility;
    readonly YardPicture picture = new() { Grow = 1 };
    readonly Text lvlabel = new("", Theme.Small, Theme.Faded) { Wrap = false };
    readonly Text requirement = new("", Theme.Small, Theme.Cream) { Wrap = false, Anchor = Anchor.Center };
    readonly Box black = new(Theme.Veil);
    readonly AlertDot redpoint = new();

    public ZhuLouJianZhu(M_S_FuDiSheShi facility, Action<string> selected) : base(() => selected(facility.f_name), gap: 6)
    {
        this.facility = facility;
        AccessibleName = facility.f_showname;
        Padding = 18;
        Height = 470;
        picture.Add(black).Add(requirement);
        var jianzhuname = new Text(facility.f_showname, 42) { Face = FontFace.Brush, Wrap = false };
        Body.Add(picture, new HBox { jianzhuname, new Spacer(), lvlabel }.Padded((6, 0)));
        Add(redpoint);
    }

    public string sheshiname => facility.f_name;

    public bool CanUpgrade() => new BuildPlan(facility).CanBuild;

    public void UpdateJianZhuInfo()
    {
        var plan = new BuildPlan(facility);
        picture.Show(facility).Grey = facility.f_lv == 0;
        lvlabel.Value = $"{facility.f_lv}/{facility.f_maxlv}";
        black.Active = facility.f_lv == 0 && plan is { Next: not null, IsConditionMet: false };
        requirement.Value = plan.Condition;
        redpoint.Active = CanUpgrade();
        SetQuietly(JiangJunFuPage.isCurrentSheShi(sheshiname));
    }
}
