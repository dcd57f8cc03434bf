namespace Fenggu.Game;

/// <summary>阵形: gives an army another formation before the first round. Closing it applies the one picked last.</summary>
[Help("战斗")]
public sealed class ChangeZhenXingWindow() : Window(Wide)
{
    Army _CurrentArmy = null!;
    FormationBoard board = null!;
    Action changed = null!;

    public void Show(Army army, Action changed)
    {
        _CurrentArmy = army;
        this.changed = changed;
        Title = "更换阵形";
        var JunDuiName = new Text($"{army.armyName}<size={Theme.Small}> 军</size>", 56) { Wrap = false };
        Body.Add(new HBox(28) { army.Attribute.TouXiangKuang(120), JunDuiName, new Field("士兵", army.MaxShiBing).Sized(width: 320) });
        board = Body.Add(new FormationBoard(army.WuJiangList, army.ZhenXing, CanSelect) { Picked = () => GameTutor.Next("选择阵形") });
        GameTutor.RegisterListener("关闭阵形", Buttons.Add("确定", Close));
        GameTutor.Next("显示阵形");
    }

    public bool CanSelect(ZhenXing zhenXing) => FormationBoard.IsCanUse(_CurrentArmy.WuJiangList, zhenXing);

    public override void Close()
    {
        _CurrentArmy.UpdateZhenXing(board.GetCurrentZhenXing());
        base.Close();
        changed();
        GameTutor.Next("关闭阵形");
    }
}
