namespace Fenggu.Game;

/// <summary>致师: chooses the general who goes into a duel or a debate.</summary>
public sealed class ZhiShiWuJiangSelectWindow : PersonChooserWindow
{
    static readonly string[] DuelColumns = ["武艺", "戳刺", "挥砍", "反击", "招架", "虚招", "闪避"];
    static readonly string[] DebateColumns = ["文才", "天文", "地理", "经史", "术数", "诗词", "韵律"];

    /// <summary>Without candidates the player goes himself.</summary>
    public void init(List<M_S_WuJiang> wuJiangs, bool isDanTiao, Action<M_S_WuJiang> action)
    {
        Title = isDanTiao ? "选择武将与敌方进行对决" : "选择武将与敌方进行论战";
        var ranked = wuJiangs.DefaultIfEmpty(ZhuJue.I).OrderByDescending(general => isDanTiao ? general.f_r_wuyi : general.f_r_wencai);
        Ask([.. ranked], isDanTiao ? DuelColumns : DebateColumns, chosen => action(chosen[0]));
    }

    /// <summary>Above the list: whom the chosen one will meet.</summary>
    public void ShowOpponent(M_S_WuJiang opponent, bool isDanTiao)
    {
        var abilities = opponent.GetNengLi();
        var rating = isDanTiao ? $"武艺 {abilities.f_r_wuyi.total}" : $"文才 {abilities.f_r_wencai.total}";
        var words = new Text($"敌阵中出来的是{Life.Bad(opponent.FullName())}（{rating}），遣谁出阵？");
        Body.Insert(0, new HBox(Theme.Gap) { new PortraitFrame(110, path: opponent.TouXiang()), words.Grown() });
    }
}
