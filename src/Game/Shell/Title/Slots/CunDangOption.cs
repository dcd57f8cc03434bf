namespace Fenggu.Game;

/// <summary>One slot of the chooser: the life in it, or an invitation to begin one.</summary>
public sealed class CunDangOption : Button
{
    const string Numerals = "壹贰叁肆伍陆";

    readonly Node NoNode = Empty();
    readonly Stack MainNode = new();
    CunDang? _CunDang;
    Action<int, CunDang?>? _Action;
    Action<int>? _DeleteAction;

    public CunDangOption(int slotID)
    {
        SlotID = slotID;
        Skin = Skins.Card;
        Height = 290;
        Padding = 30;
        Clicked = LoadCunDang;
        Shortcut = Key.Digit1 + slotID;
        var numeral = new Text($"{Numerals[slotID]}", 72, Theme.Faded.WithAlpha(0.45f)) { Face = FontFace.Brush };
        Add(NoNode, MainNode, numeral.Anchored(Anchor.TopRight, -12, -12));
    }

    public int SlotID { get; }

    public void Init(CunDang? cunDang, Action<int, CunDang?> action, Action<int> deleteAction)
    {
        _Action = action;
        _DeleteAction = deleteAction;
        Show(cunDang);
    }

    public void LoadCunDang() => _Action?.Invoke(SlotID, _CunDang);

    public void DeleteCunDang() => _DeleteAction?.Invoke(SlotID);

    public void DeleteFinish() => Show(null);

    void Show(CunDang? slot)
    {
        _CunDang = slot;
        NoNode.Active = slot == null;
        MainNode.DestroyChildren();
        if (slot != null) MainNode.Add(Filled(slot), GameButton.Small("删除", DeleteCunDang).Anchored(Anchor.BottomRight));
    }

    static VBox Empty() => new()
    {
        Anchor = Anchor.Center, Align = Align.Center,
        Children =
        {
            new Text("新的人生", 64, Theme.Faded) { Face = FontFace.Brush, LetterSpacing = 10 },
            new Text("虚位以待", Theme.Small, Theme.Faded),
        },
    };

    static HBox Filled(CunDang slot)
    {
        var name = new HBox(20) { new Text(slot.playername, 64) { Face = FontFace.Brush }, new Text(slot.old, Theme.Body, Theme.Faded) };
        var state = DB.Inspect(slot);
        if (!state.HasLife()) name.Add(new Chip(state == LoadResult.Missing ? "存档丢失" : "存档损坏", Theme.Vermilion));
        var office = new Text(slot.guanzhi, Theme.Body, Theme.Oxblood) { Wrap = false, ShrinkToFit = true };
        int? age = int.TryParse(slot.old.TrimEnd('岁'), out var years) ? years : null;
        var portrait = new PortraitFrame(230, path: new PortraitPicture(PortraitView.Head, new(slot.touxiang, age)).Path);
        return new HBox(36) { portrait, new VBox(6) { name, office, new Text(slot.year, Theme.Body, Theme.Faded) }.Grown() };
    }
}
