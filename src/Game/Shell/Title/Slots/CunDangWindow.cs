namespace Fenggu.Game;

/// <summary>存档: the slot chooser. A filled slot is loaded or deleted, an empty one begins a new life.</summary>
public sealed class CunDangWindow : Window
{
    public const int SlotCount = 6;

    readonly Grid Options = new(2, Theme.Gap);
    Action<int>? _DeleteAction;
    int _DeleteSlotID;

    public CunDangWindow() : base(Wide)
    {
        Title = "选择存档";
        Body.Add(Options);
    }

    public void Init(Action<int, CunDang?> action, Action<int> deleteAction)
    {
        _DeleteAction = deleteAction;
        var slots = DB.LoadCunDang();
        for (var id = 0; id < SlotCount; id++)
            Options.Add(new CunDangOption(id)).Init(slots.Find(slot => slot.slotid == id), action, DeleteCunDang);
    }

    public void DeleteCunDang(int slotID)
    {
        _DeleteSlotID = slotID;
        var slot = DB.GetCunDang(slotID);
        var consequence = DB.Inspect(slot).HasLife() ? "这段人生将就此结束，并结算历练。" : "存档无法读取，不能结算历练。";
        Question.YesOrNo("删除存档", $"确定要删除{slot.playername.Colored(Theme.Azure)}的存档吗？\n{consequence}", ConfirmDelete).MakeGrave();
    }

    public void ConfirmDelete()
    {
        _DeleteAction?.Invoke(_DeleteSlotID);
        Close();
    }
}
