namespace Fenggu.Game;

/// <summary>The one who goes and the one who follows, and between them all that is handed down.</summary>
sealed class BequestView() : HBox(36)
{
    public void Show(M_S_WuJiang? heir)
    {
        var elder = ZhuJue.I;
        var passing = heir == null ? null : new Inheritance(heir);
        var friends = M_S_WuJiang.All
            .Count(person => person.IsGeneralInPlay() && person.f_qinmi >= Closeness.Friend && !JiaZu.isChild(person));
        var office = passing is { PassesStanding: false } ? Kept(Office(heir!)) : Office(elder);
        var grade = passing is { PassesGrade: false } ? Kept(Grade(heir!)) : Grade(elder);
        var facts = new Grid(2, Theme.Gap)
        {
            RowGap = 10,
            Children =
            {
                new Field("势力", (passing is { PassesStanding: false } ? heir! : elder).f_shili.ShiLiShowName()), new Field("权位", office),
                new Field("官阶", grade), new Field("资金", elder.f_gold),
                new Field("宝物", $"{elder.Items().Count} 件"), new Field("部曲", $"{elder.GetBuQus().GetTotalBingLi()} 人"),
                new Field("府邸", "屋舍库藏，一应俱全"), new Field("故交", $"好友 {friends} 位"),
            },
        };
        var note = new Text("能力与技能各凭自己；故交亲疏随性情增减；宝物须重新装备。未成年的弟妹不再由你培养。", Theme.Small, Theme.Faded);
        DestroyChildren();
        Add(Person(elder, isGone: true), new Section("所传家业") { facts, note }.Grown(), Person(heir, isGone: false));
    }

    static string Office(M_S_WuJiang person) =>
        person.IsRuler() ? "君主" : person.GetSuoShuCity()?.ShowName() + (person.f_shenfen == ShenFen.太守 ? "太守" : "属官");

    static string Grade(M_S_WuJiang person) => person.HoldsGrade() ? $"{person.f_guanjie} {person.f_guanzhi}" : "—";

    static string Kept(string own) => own + "（原有）".Colored(Theme.Faded);

    static VBox Person(M_S_WuJiang? person, bool isGone)
    {
        var portrait = new PortraitFrame(300, 380, person?.BanShen(facesLeft: !isGone));
        portrait.Picture.Grey = isGone;
        return new(8) { portrait, new Text(person?.FullName() ?? "请择一人", 44) { Align = Align.Center } };
    }
}
