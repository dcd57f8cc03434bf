namespace Fenggu.Game;

/// <summary>How the officials stand on the player's bid for independence. Confirming it asks for his decision.</summary>
[Help("自立")]
public sealed class HuiYiDuLiWindow : Window
{
    const float FullBar = 800;

    readonly Action<bool> decided;
    DuLiInfos? _info;

    /// <param name="decided">With true for a debate.</param>
    public HuiYiDuLiWindow(Action<bool> decided) : base(Medium)
    {
        this.decided = decided;
        Title = "众人之意";
        CanGoBack = false;
        Buttons.Add("确定", close).BindKey(Key.Space, close);
    }

    public void init(DuLiInfos duLiInfos)
    {
        _info = duLiInfos;
        Body.Add(Camp(DuLiTaiDu.支持, Theme.Jade), Camp(DuLiTaiDu.观望, Theme.Ochre), Camp(DuLiTaiDu.反对, Theme.Vermilion));
    }

    public void close() => GameDialogue.StartConversation(new D_DuLiHuiYi(_info!, decided));

    Well Camp(DuLiTaiDu view, Color color)
    {
        const int mostFaces = 12;
        var members = _info!.Who(view);
        var share = (float)members.Count / Math.Max(1, _info.Infos.Count);
        var bar = new ProgressBar { Width = FullBar, Height = 20, Fill = Art.BarFill(color), Value = share };
        var heading = new Text($"{view}", 52, color) { Face = FontFace.Brush, Wrap = false };
        var names = new NameRoll(members, 36) { Margin = (0, 0, 26, 0) };
        return new(10)
        {
            new HBox(32) { heading, bar, new Text($"{members.Count}人") { Wrap = false } },
            new HBox(10) { members.Take(mostFaces).Select(member => new PortraitFrame(92, path: member.TouXiang())) },
            new ScrollView { MaxHeight = 106, Children = { names } },
        };
    }
}
