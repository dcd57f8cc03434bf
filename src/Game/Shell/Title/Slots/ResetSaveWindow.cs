namespace Fenggu.Game;

/// <summary>Empties the spare copy of the slot list, after asking twice.</summary>
public sealed class ResetSaveWindow : Window
{
    readonly Text Reconfirm = new("请再按一次「确定」。", color: Theme.Vermilion) { Align = Align.Center, Active = false };

    public ResetSaveWindow()
    {
        Title = "重置存档";
        Body.Add(
            new Text("是否清空存档列表的备份？", 44) { Align = Align.Center },
            new Text("各个存档本身不会被删除，\n备份将在下一次存档时重新写入。", color: Theme.Faded) { Align = Align.Center },
            new Stack { Reconfirm }.Sized(height: 60));
        Buttons.Add(("确定", OK), ("取消", Close));
    }

    public void OK()
    {
        if (!Reconfirm.Active)
        {
            Reconfirm.Active = true;
            return;
        }
        DB.ResetCunDangs();
        if (DataFolder.Current.Flush()) GameResult.Say("重置成功", ResultType.NORMAL);
        Close();
    }
}
