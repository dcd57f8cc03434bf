namespace Fenggu.Game;

/// <summary>培养子女: which child is to be raised.</summary>
public sealed class PeiYangZiNvWindow() : ChildChoiceWindow("培养子女", "看着孩子一天天长大，真是让人\n感到幸福啊。", JiaZu.Pupils)
{
    public override void SelectZiSi(M_S_JiaZu zisi)
    {
        if (zisi.f_peiyang_times == 0)
        {
            GameResult.Say("培养次数不足");
            return;
        }
        Close();
        GameWindow.ShowPeiYangXiangMuWindow().Init(zisi);
    }
}
