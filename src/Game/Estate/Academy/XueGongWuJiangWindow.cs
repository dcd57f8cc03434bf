namespace Fenggu.Game;

/// <summary>Gathers the generals whom a research needs. They only have to be there: it doesn't change them.</summary>
public sealed class XueGongWuJiangWindow() : RosterWindow(Medium)
{
    static readonly Color TooFew = Color.Bytes(125, 125, 125), Enough = Color.Bytes(1, 82, 0);
    M_S_XueGongNengLi item = null!;

    public void Init(M_S_XueGongNengLi nengLi)
    {
        item = nengLi;
        Title = "研究" + item.f_showname;
        var qualified = Research.Qualified(item);
        qualified.ForEach(person => person.f_isselected = false);
        List.ScrollView.EmptyText = "麾下尚无人胜任";
        Offer(qualified, item.f_renshu, [item.Formation()?.f_showname ?? $"{item.f_nengli}", "评价", "身份", "所属"]);
    }

    public override void Refresh() => UpdateInfos();

    public void UpdateInfos()
    {
        ConfirmButton.Enabled = Ticked >= item.f_renshu;
        Heading.Value = $"{Research.Condition(item)}（{Ticked}/{item.f_renshu}）";
        Heading.Color = ConfirmButton.Enabled ? Enough : TooFew;
    }

    public override void Confirm()
    {
        Close();
        Research.Conduct(item);
        Toil.Show(Toil.TimePasses, () =>
        {
            GameResult.Say("完成研究!", ResultType.GOOD);
            Readiness.AnnounceIllness();
            XueGongPage.UpdatePage();
        });
    }
}
