namespace Fenggu.Game;

/// <summary>A building and its next level in full, with the button that builds it.</summary>
public sealed class BuildDetail : Well
{
    static readonly Color Unmet = Color.Bytes(171, 72, 72), Met = Color.Bytes(75, 75, 75);
    readonly Text DetailTitle = new("", 60, Theme.Oxblood) { Face = FontFace.Brush, Wrap = false };
    readonly Text DetailDesc = new("", Theme.Small, Theme.Faded), now = new("", 36), DetailLvDesc = new("", 36, Theme.Jade);
    readonly Text DetailTiaoJian = new("", 38) { Wrap = false };
    readonly Text DetailCaiLiaoDesc = new("", Theme.Small, Theme.Faded) { Grow = 1 };
    readonly Grid costs = new(2, 6);
    readonly Section next = new("下一级", 8), price = new("工料", 8);
    readonly GameButton build;

    public BuildDetail(Action upgrade) : base(gap: 10)
    {
        build = GameButton.Primary("", upgrade);
        next.Head.Add(DetailTiaoJian);
        next.Add(DetailLvDesc);
        price.Head.Add(Means.Legend());
        price.Add(costs);
        Add(DetailTitle, DetailDesc, new Section("眼下", 8) { now }, next, price, new Spacer(), new HBox(20) { DetailCaiLiaoDesc, build });
    }

    public void Show(M_S_FuDiSheShi facility)
    {
        var plan = new BuildPlan(facility);
        DetailTitle.Value = facility.f_showname;
        DetailDesc.Value = facility.f_desc;
        now.Value = facility.GivesNow();
        DetailLvDesc.Value = plan.Next is { } level ? facility.Gives(level) : "";
        var condition = plan.Next == null ? plan.Condition : $"须 {plan.Condition}";
        DetailTiaoJian.Value = condition;
        DetailTiaoJian.Color = plan.Next == null || plan.IsConditionMet ? Met : Unmet;
        costs.DestroyChildren();
        costs.Add(plan.Costs.Select(cost => new BuildOption(cost)));
        price.Active = plan.Next != null && !plan.ComesWithGrade;
        var special = M_G_CaiLiao.GetEntity(plan.Next?.f_shengjiteshucailiao ?? "");
        DetailCaiLiaoDesc.Value = plan.ComesWithGrade ? "升官之日自会落成，不费工料。"
            : special is { f_chandi: not "" } ? $"{special.f_showname}产地：{special.f_chandi}" : "";
        build.Caption = plan.Next == null ? "已满级" : facility.f_lv > 0 ? "扩建" : "建造";
        build.Skin = plan.CanBuild ? Skins.Red : Skins.Dark;
    }
}
