namespace Fenggu.Game;

/// <summary>设置: sound, mail and papers, the ways out of a life, and two repair tools.</summary>
public sealed partial class OptionPage : Page
{
    const float ButtonWidth = 300;

    readonly GameButton bgmText, seText;
    readonly AlertDot YouJianAlert = new() { Position = new(30, 6) };

    public OptionPage()
    {
        Title = "设置";
        bgmText = Plain("音乐：开", bgmClick);
        seText = Plain("音效：开", seClick);
        var sound = new Section("声音", Theme.Gap)
        {
            Line(bgmText, Volume(Audio.MusicVolume, volume => Audio.MusicVolume = volume)),
            Line(seText, Volume(Audio.EffectVolume, volume => Audio.EffectVolume = volume)),
        };
        var papers = new Section("文书", Theme.Gap)
        {
            Line(Plain("邮件", GamePage.ShowYouJian).With(button => button.Add(YouJianAlert)), Note("查看寄给你的书信")),
            Line(Plain("用户协议", MainUI.ShowXieYi), Note("关于这款游戏的几条约定")),
            Line(Plain("隐私政策", MainUI.ShowYinSi), Note("游戏保存了什么，存在哪里")),
        };
        var repairs = new Section("修缮", Theme.Gap)
        {
            Line(Plain("重置奖励", ResetAds), Note("各项奖励的已用次数归零")),
            Line(Plain("修复太守", XiuFuTaiShou), Note("核对各城太守，纠正错任")),
        };
        var waysOut = new Section("去留", Theme.Gap)
        {
            Line(new GameButton("返回标题", BackToStart), Note("存档，然后回到标题画面")),
            Line(new GameButton("切换存档", qieHuanCunDang), Note("存档，然后去过另一段人生")),
            Line(new GameButton("退出游戏", Quit), Note("存档，然后关闭游戏")),
            new Divider { Margin = (0, 12, 0, 0) },
            Line(Plain("结束人生".Colored(Theme.Vermilion), newGameClick), Note("盖棺论定，化作来世的历练")),
        };
        Body.Add(new Grid(2, 140) { RowGap = 60, Margin = (110, 50), Children = { waysOut, papers, sound, repairs } });
    }

    public static string GetBoolChn(bool isOn) => isOn ? "<color=#578454>开</color>" : "<color=#A0373A>关</color>";

    public override void Refresh()
    {
        bgmText.Caption = "音乐：" + GetBoolChn(DB.LoadKeyToBool(DBKey.BGM));
        seText.Caption = "音效：" + GetBoolChn(DB.LoadKeyToBool(DBKey.SE));
        YouJianAlert.Active = M_S_Mail.AnyUnread;
    }

    public void bgmClick()
    {
        if (Flip(DBKey.BGM)) BGM.Main.Play();
        else GameBGM.Stop();
    }

    public void seClick() => Flip(DBKey.SE);

    bool Flip(DBKey key)
    {
        var isOn = !DB.LoadKeyToBool(key);
        DB.SaveKey(key, isOn);
        Refresh();
        return isOn;
    }

    // The new volume is heard at once, and stored when the hand has come to rest.
    static Slider Volume(float now, Action<float> set)
    {
        var slider = new Slider(0, 1, step: 0.05f) { Value = now };
        slider.Changed = volume =>
        {
            set(volume);
            slider.StopJobs();
            slider.After(0.25f, () =>
            {
                Volumes.Store();
                SE.Click.Play();
            });
        };
        slider.WhenDestroyed(Volumes.Store);
        return slider;
    }

    static GameButton Plain(string caption, Action clicked) => new(caption, clicked, Skins.Light);

    static Text Note(string text) => new(text, color: Theme.Faded);

    static HBox Line(Button button, Node beside) =>
        new(40) { Margin = (40, 12, 0, 0), Children = { button.Sized(ButtonWidth), beside.Grown() } };
}
