namespace Fenggu.Game;

/// <summary>A foal that is still growing. Only a bred one's breed is known; it can be set free.</summary>
public sealed class MaJuWindow : Window
{
    M_S_MaShe foal = null!;

    public MaJuWindow() : base(Medium) => Title = "马驹";

    public Action? WhenReleased { get; set; }

    public void Init(M_S_MaShe maShe)
    {
        foal = maShe;
        var age = foal.Age();
        var isBred = foal.f_lingyang_type == MaType.配种;
        var days = new StatBar("天数", color: Theme.Jade);
        days.Show(age, foal.f_maxday, $"{age}/{foal.f_maxday}");
        var looks = (3 * age / foal.f_maxday) switch
        {
            0 => "腿细身长，站着还有些打晃，见人便往草垛后头躲。",
            1 => "胎毛褪尽，整日绕着围栏撒欢，已认得添料人的脚步，老远便迎上来。",
            _ => "骨架已经长开，蹄声一日沉似一日，再养些时候便可上鞍。",
        };
        var facts = new VBox(20)
        {
            new Field("品种", isBred ? foal.f_type.f_showname : "？ ？ ？"), new Field("等级", isBred ? "——" : $"{foal.f_lingyang_type}"),
            days, new Text(looks, 36, Theme.Faded),
        };
        var figure = new Picture(FigurePicture.Foal.Path, 400, 380) { Tint = MaJuSprite.Coat(foal) };
        Body.Add(new HBox(48) { new Well { figure }, facts.Grown() });
        Buttons.Add(("继续喂养", Close), ("放归", GiveUp));
    }

    public void GiveUp() => Question.YesOrNo("放弃马驹", "确定要将此马驹放归野外吗？", GiveUpFinish).MakeGrave();

    public void GiveUpFinish()
    {
        foal.Delete();
        Close();
        DB.Save();
        WhenReleased?.Invoke();
    }
}
