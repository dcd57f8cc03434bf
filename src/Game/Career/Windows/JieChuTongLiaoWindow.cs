namespace Fenggu.Game;

/// <summary>解除同僚: ends the player's tie with some of his colleagues, without ill feeling.</summary>
public sealed class JieChuTongLiaoWindow() : RollCallWindow($"尚无{Colleagues.Word}")
{
    public void init()
    {
        Title = $"解除{Colleagues.Word}关系";
        Prompt.Value = "要与哪几位作别？";
        InitWuJiang(Colleagues.Invited, "评价", "亲密", "职别", "军事", "内政", "谋略", "文才", "武艺", "所属", "官职", "官阶");
    }

    public override void Confirm()
    {
        var (chosen, tie) = (Chosen, Colleagues.Word);
        if (chosen.Count == 0)
        {
            Close();
            return;
        }
        var names = chosen.Select(person => $"<color=#790000>{person.FullName()}</color>").Join(",");
        Question.YesOrNo(Title, $"解除{tie}关系不会影响双方的关系，也可以随时重新邀请对方成为{tie}。那么，确定要和{names}解除{tie}关系吗？", () =>
        {
            chosen.ForEach(Colleagues.Dissolve);
            WuGuanShiLiPage.UpdateTongLiao();
            Close();
        });
    }
}
