namespace Fenggu.Game;

/// <summary>队员: a companion's portrait with his stamina. No screen shows one yet.</summary>
public sealed class MapDuiYuan : Button
{
    readonly PortraitFrame touxiang = new(140);
    readonly Text namelabel = new("", Theme.Small) { Align = Align.Center }, tililabel = new("", Theme.Small) { Align = Align.Center };
    readonly ProgressBar tilibar = new() { Height = 16 };
    string _wujiangname = "";

    public MapDuiYuan()
    {
        Clicked = onClick;
        Skin = Skins.Card;
        Padding = 20;
        Active = false;
        Add(new VBox(4) { touxiang, namelabel, tilibar, tililabel });
    }

    public void init(M_S_WuJiang wuJiang)
    {
        _wujiangname = wuJiang.f_name;
        namelabel.Value = wuJiang.FullName();
        touxiang.Path = wuJiang.TouXiang();
        tililabel.Value = $"{wuJiang.f_tili}%";
        tilibar.Value = wuJiang.f_tili / 100f;
        Active = true;
    }

    public void onClick()
    {
        var person = M_S_WuJiang.Require(_wujiangname);
        if (person.IsPlayer()) ToTab(MainUI.ZhuJueTab);
        GamePage.ShowCharacter(person);
        if (!person.IsPlayer()) GamePage.SetBackAction(() => ToTab(MainUI.DiTuTab));
    }

    static void ToTab(int tab)
    {
        GamePage.Reset();
        MainUI.SetToggle(tab);
    }
}
