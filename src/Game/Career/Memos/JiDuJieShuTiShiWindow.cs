namespace Fenggu.Game;

/// <summary>Before the year is ended: the important matters that are still open.</summary>
public sealed class JiDuJieShuTiShiWindow : Window
{
    public const string TooEarly = "时候尚早,\n是否要跳过本年?";

    public JiDuJieShuTiShiWindow() : base(Medium)
    {
        Title = "提醒";
        Buttons.Add(("确定", Confirm), ("取消", Close));
    }

    public void init(List<M_S_JiYao> jiYaos, bool isTimeOut)
    {
        var matters = jiYaos.Select(memo => new JiYaoOption(memo, Close));
        Body.Add(
            new ScrollView { MaxHeight = 600, Children = { new VBox(14) { Margin = (0, 0, 26, 0), Children = { matters } } } },
            new Text(isTimeOut ? "尚有事务未处理，\n是否要结束本年？" : TooEarly, 44) { Align = Align.Center });
    }

    public void Confirm()
    {
        Close();
        GameController.SeaonFinish();
    }
}
