namespace Fenggu.Game;

/// <summary>指导: a teacher explains a subject before it is studied.</summary>
[Talk("指导", Roles = "teacher", Variables = "chenghu dialogue", Keys = "continue")]
public sealed class D_ZhiDao : DialogueInfo
{
    public D_ZhiDao(M_S_WuJiang wuJiang, string attr, Action action)
    {
        WuJiangs["teacher"] = wuJiang.f_name;
        variables["chenghu"] = new Manner(wuJiang).Title;
        variables["dialogue"] = RandomA.One(
            [$"[em1]{attr}[/em1]的要诀，我来给你讲解一下吧...", $"[em1]{attr}[/em1]的要点是这样的...", $"让我来给你讲解一下[em1]{attr}[/em1]的重点吧..."]);
        actions["continue"] = action;
    }
}
