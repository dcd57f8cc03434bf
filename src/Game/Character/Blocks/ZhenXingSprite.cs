namespace Fenggu.Game;

/// <summary>阵形: a formation's badge, lit where it is known. A click opens its window.</summary>
public class ZhenXingSprite : Button
{
    readonly M_G_ZhenXing formation;
    M_S_WuJiang? person;
    bool _ZiSi;

    public ZhenXingSprite(ZhenXing main)
    {
        formation = M_G_ZhenXing.Of(main);
        ZhenXingMain = main;
        Caption = formation.f_showname;
        Clicked = OnClick;
        Height = 76;
        Skin = new(Art.ChipEdge);
    }

    public ZhenXing ZhenXingMain { get; }

    public bool IsLit
    {
        get;
        private set
        {
            field = value;
            Background = Art.Tinted(Art.Chip, value ? Theme.Oxblood : Color.Clear);
            Label.Color = value ? Theme.Cream : Theme.Faded;
            Opacity = value ? 1 : 0.75f;
        }
    }

    public void Init(M_S_WuJiang wuJiang, bool zisi = false)
    {
        person = wuJiang;
        _ZiSi = zisi;
        IsLit = zisi
            ? wuJiang.ShownChildSkills().Exists(row => row.f_zhenxing == formation)
            : wuJiang.KnownFormations().Contains(formation);
    }

    public void Init(M_G_ZhuJueNengLi template) => IsLit = template.Get<bool>(formation.f_dbname);

    public void OnClick() => GameWindow.ShowZhenXingWindow().Init(formation, person, _ZiSi);
}
