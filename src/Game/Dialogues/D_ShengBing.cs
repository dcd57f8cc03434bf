namespace Fenggu.Game;

/// <summary>生病: the player notices that he has fallen ill.</summary>
[Talk("生病", Roles = "zhujue", Finish = "checkfinish")]
public sealed class D_ShengBing : DialogueInfo
{
    public D_ShengBing(Action? action = null)
    {
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        actions["checkfinish"] = () => action?.Invoke();
        // What he has just gained by the work that made him ill is still being told.
        if (!GameResult.IsTelling) GameResult.Begin();
        GameResult.Append("你生病了，将无法发挥处平时得能力", ResultType.BAD);
    }
}
