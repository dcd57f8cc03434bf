namespace Fenggu.Game;

/// <summary>元服: which child is to come of age.</summary>
public sealed class YuanFuWindow() : ChildChoiceWindow("元服", "时间过的真快啊，一转眼孩子都\n已经长大了。", JiaZu.Youths)
{
    public static void ShowYuanFuDialogue(M_S_JiaZu zisi)
    {
        JiaZu.YuanFu(zisi);
        DB.Save();
        JiaZuPage.UpdateInfo();
        GameDialogue.StartConversation(new D_JiaZu(D_JiaZu.JiaZuDialogueType.元服, zisi));
    }

    public override void SelectZiSi(M_S_JiaZu zisi)
    {
        Close();
        if (zisi.f_peiyang_times < 1)
        {
            ShowYuanFuDialogue(zisi);
            return;
        }
        var question = $"{zisi.f_chengyuan.FullName()}尚未剩余的培养次数没有使用，元服后将不能再培养，确定要元服吗？";
        Question.YesOrNo("元服", question, () => ShowYuanFuDialogue(zisi)).MakeGrave();
    }
}
