namespace Fenggu.Game;

/// <summary>The three stores that all building draws on, as they stand.</summary>
public sealed class FuDITop : HBox
{
    public FuDITop(Color? ink = null) : base(gap: 26)
    {
        foreach (var material in (string[])[CangKu.MuCai, CangKu.TieKuang, CangKu.LiangShi])
        {
            var figure = new Text("", 38, ink ?? Theme.Cream) { Wrap = false, MinWidth = 94 };
            void Count() => figure.Value = $"{CangKu.GetCaiLiaoQty(material)}";
            Add(new HBox(10) { new Picture(PictureFolder.Icons.PathOf(material), 72, 72), figure });
            Count();
            Watch(Count);
        }
    }
}
