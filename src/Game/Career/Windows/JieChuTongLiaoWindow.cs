namespace Fenggu.Game;

/// <summary>解除同僚: ends the player's tie with some of his colleagues, without ill feeling.</summary>
public sealed class JieChuTongLiaoWindow : OfficerPicker
{
    public void init()
    {
        Title = $"解除{Colleagues.Word}关系";
        Most = int.MaxValue;
        WhenEmpty = $"尚无{Colleagues.Word}";
        Heading = _ => "要与哪几位作别？";
        Ask(Colleagues.Invited, _ => false, ["评价 亲密 职别", Ledgers.Ratings, Ledgers.Arts, "所属 官职 官阶"], chosen =>
        {
            chosen.ForEach(Colleagues.Dissolve);
            WuGuanShiLiPage.UpdateTongLiao();
        });
    }

    /// <summary>The list stays open behind the question.</summary>
    public override void Confirm()
    {
        var tie = Colleagues.Word;
        var names = Marked.Select(person => person.FullName().Colored(Ink.Price)).Join(",");
        if (names == "") Close();
        else Question.YesOrNo(Title, $"解除{tie}关系不会影响双方的关系，也可以随时重新邀请对方成为{tie}。那么，确定要和{names}解除{tie}关系吗？", base.Confirm);
    }
}
