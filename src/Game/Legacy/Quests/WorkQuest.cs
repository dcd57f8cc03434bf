namespace Fenggu.Game;

/// <summary>A quest of one piece of work: a figure waits in a facility, a party is picked there, and one of them wins a contest.</summary>
/// <param name="workName">Its row of `M_G_Work`.</param>
/// <param name="awaited">The message with which its talk ends.</param>
public abstract class WorkQuest<T>(string workName, string awaited) : Singleton<T>, IRenWu where T : class, new()
{
    const float CountSeconds = 0.5f;

    M_S_RenWu _Renwu = null!;

    M_G_Work Work => M_G_Work.Require(workName);

    public void init(M_S_RenWu renWu) => _Renwu = renWu;

    public void Accept()
    {
        var figure = M_S_WuJiang.NewEntity();
        figure.f_name = ID.create();
        figure.f_npctype = NPCType.事件;
        figure.f_xing = workName;
        figure.f_suozai = _Renwu.f_targetcity;
        figure.f_sheshi = _Renwu.f_targetsheshi;
        figure.f_touxiang = "事件";
        figure.f_isdengchang = true;
        _Renwu.f_param_str1 = figure.f_name;
        _Renwu.f_isaccept = true;
    }

    public bool IsRenWuNPC(M_S_WuJiang wuJiang)
    {
        if (wuJiang.f_name != _Renwu.f_param_str1) return false;
        var window = GameWindow.ShowWorkWindow();
        window.init(Work);
        window.ZhiXingAction = zhiXing;
        return true;
    }

    /// <summary>执行: those who are picked set to work.</summary>
    public void zhiXing(List<M_S_WuJiang> npcs)
    {
        var party = npcs.FindAll(person => person.f_isselected);
        foreach (var worker in party)
        {
            worker.f_tili -= Work.f_tili;
            worker.f_isselected = false;
        }
        MainUI.UpdateTiLi(ZhuJue.I);
        GameDialogue.StartConversation(Talk(party));
    }

    public void ReceiveMsg(QuestInfo info)
    {
        if (info.Msg == awaited) zhiXing2();
    }

    /// <summary>The work is done.</summary>
    public void zhiXing2()
    {
        _Renwu.f_cansubmit = true;
        Option.DayPass(Work.f_time, CountSeconds);
        GameResult.ShowResult(workName, _Renwu.f_targetcity + Affect(M_S_City.Require(_Renwu.f_targetcity)));
        DismissFigure();
    }

    public void Sumbit() => _Renwu.f_isfinish = true;

    public void Cancel()
    {
        DismissFigure();
        _Renwu.f_param_str1 = "";
        _Renwu.f_isaccept = false;
    }

    protected abstract DialogueInfo Talk(List<M_S_WuJiang> party);

    /// <returns>What is said of it after the city's name.</returns>
    protected abstract string Affect(M_S_City city);

    void DismissFigure() =>
        M_S_WuJiang.FindEntity(person => person.f_npctype == NPCType.事件 && person.f_name == _Renwu.f_param_str1)?.Delete();
}

/// <summary>开发农田: a villager must be talked round. New fields count toward the city's prosperity.</summary>
public sealed class TestRenWu01() : WorkQuest<TestRenWu01>("开发农田", D_TestRenWu01.Message)
{
    const int Gain = 50;

    protected override DialogueInfo Talk(List<M_S_WuJiang> party) => new D_TestRenWu01(party);

    protected override string Affect(M_S_City city)
    {
        city.f_fanrongdu += Math.Clamp(city.f_fanrongdumax - city.f_fanrongdu, 0, Gain);
        return $"的农业上升了{Gain}。";
    }
}

/// <summary>破坏城墙: a guard must be beaten. The damage shows on the walls of a battlefield.</summary>
public sealed class TestRenWu02() : WorkQuest<TestRenWu02>("破坏城墙", D_TestRenWu02.Message)
{
    const int Damage = 500;

    protected override DialogueInfo Talk(List<M_S_WuJiang> party) => new D_TestRenWu02(party);

    protected override string Affect(M_S_City city)
    {
        foreach (var wall in M_S_Army.FindEntities(army => army.f_armytype == ArmyType.城 && army.f_suoshu == city))
            wall.f_binngli = Math.Max(0, wall.f_binngli - Damage);
        return $"的耐久度下降{Damage}。";
    }
}
