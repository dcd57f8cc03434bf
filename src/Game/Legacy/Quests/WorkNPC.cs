namespace Fenggu.Game;

/// <summary>Somebody who may be picked for a piece of work. The card only reports a click; its window decides who is picked.</summary>
public sealed class WorkNPC : Button
{
    const float CardWidth = 300;

    readonly PortraitFrame touxiang = new(240, 250);
    readonly Text nameLabel = new("", Theme.Large) { Align = Align.Center, Wrap = false };
    readonly Field zhuangtai = new("体力"), cankao = new("");
    readonly Seal onNode = new("选", 76) { Anchor = Anchor.TopRight, Position = new(12, -12), Active = false };

    public WorkNPC(Action<int> selectWorker, int index = 0)
    {
        Index = index;
        Clicked = () => selectWorker(Index);
        Skin = Skins.Card;
        Width = CardWidth;
        Padding = 30;
        Add(new VBox(8) { touxiang, nameLabel, zhuangtai, cankao }, onNode);
    }

    public int Index { get; private set; }

    /// <param name="nengli">The column of the person table that is shown under the label.</param>
    public void init(M_S_WuJiang wuJiang, string nenglistring, string nengli) =>
        Show(wuJiang, ("体力", $"{wuJiang.f_tili}%"), nenglistring, wuJiang.Get<int>(nengli));

    /// <summary>A colleague, with the contribution that he would add.</summary>
    public void init(int index, M_S_WuJiang wuJiang, string nenglistring, int nengli, int gongxian)
    {
        Index = index;
        Show(wuJiang, ("贡献", $"+{gongxian}"), nenglistring, nengli);
    }

    public void SetEnabled(bool isEnabled)
    {
        Enabled = isEnabled;
        touxiang.Picture.Grey = !isEnabled;
        Opacity = isEnabled ? 1 : 0.6f;
    }

    public void SetSelected(bool isSelected)
    {
        onNode.Active = isSelected;
        Skin = isSelected ? Skins.ChosenCard : Skins.Card;
    }

    void Show(M_S_WuJiang person, (string Label, string Value) state, string ability, int rating)
    {
        touxiang.Path = person.TouXiang();
        nameLabel.Value = person.FullName();
        AccessibleName = nameLabel.Value;
        (zhuangtai.Label.Value, zhuangtai.Value) = state;
        cankao.Label.Value = ability;
        cankao.Value = $"{rating}";
    }
}
