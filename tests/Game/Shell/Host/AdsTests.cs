namespace Fenggu.Game.Tests;

public sealed class AdsTests : GameTest
{
    const AdsType Offer = AdsType.续命;

    readonly Driver driver;
    readonly List<string> outcomes = [];

    public AdsTests() => driver = Headless.StartWithStage(seed: 1);

    [Fact]
    public void An_interlude_must_be_seen_for_three_seconds_and_then_pays_once()
    {
        Play();
        driver.Advance(2.9f);
        driver.Press(Key.Escape);
        Assert.Empty(driver.Clickables());
        Assert.False(Ads.IsCanShow(Offer));

        driver.Advance(60);
        Assert.Empty(outcomes);
        driver.Click("继续");
        Assert.Empty(driver.Texts());
        driver.Settle();

        Assert.Equal(["reward"], outcomes);
        Assert.Equal(1, Ads.Counter(Offer)!.f_value);
        Assert.True(Ads.IsCanShow(Offer));
        Assert.DoesNotContain(driver.All<Node>(), node => node.Modal);
    }

    [Theory]
    [InlineData(2, 3, true)]
    [InlineData(3, 3, false)]
    [InlineData(100, 100, false)]
    [InlineData(500, 101, true)]
    public void The_cap_ends_an_offer(int taken, int cap, bool offered)
    {
        Ads.Counter(Offer)!.f_value = taken;
        Ads.Counter(Offer)!.f_max = cap;
        Assert.Equal(offered, Ads.IsCanShow(Offer));
    }

    [Theory]
    [InlineData("throws")]
    [InlineData("refuses")]
    [InlineData("never answers")]
    public void A_film_that_fails_counts_nothing_and_frees_the_screen(string how)
    {
        Ads.Connect(new ScriptedHost(method =>
        {
            if (method != "playAD") return;
            Ads.OnApplicationFocus(false);
            if (how == "throws") throw new InvalidOperationException();
            if (how == "refuses") Ads.ReturnInfo("跳过");
            Ads.OnApplicationFocus(true);
        }));
        Play();
        driver.Advance(4);

        Assert.Equal(["fail"], outcomes);
        Assert.Equal("广告播放失败", Assert.Single(GameResult.Lines).Text);
        Assert.DoesNotContain(M_S_Ads.All, row => row.f_iscurrent || row.f_value > 0);
        Assert.DoesNotContain(driver.All<Node>(), node => node.Modal);
    }

    [Fact]
    public void Milestones_are_told_once_per_installation()
    {
        for (var life = 0; life < 20; life++)
        {
            DS.setEvent(DS_Event.cishu_renshengju);
            DS.setEvent(DS_Event.time, 4);
            DS.SendEvent("");
        }
        var told = DB.LoadKeyToList(DBKey.DS埋点);
        Assert.Equal(["cishu_renshengju_1", "time_1m", "cishu_renshengju_2"], told[..3]);
        Assert.Equal(["cishu_renshengju_10", "cishu_renshengju_20"], told[10..]);
    }

    [Fact]
    public void A_rehearsed_answer_pays_in_the_hosts_place()
    {
        Ads.Connect(new ScriptedHost(_ => { }));
        Play();
        Ads.test();
        driver.Advance(2.9f);
        Assert.Empty(outcomes);
        driver.Advance(0.5f);
        Assert.Equal(["reward"], outcomes);
        Assert.True(Ads.IsCanShow(Offer));
    }

    [Fact]
    public void A_film_hushes_the_music_and_leaves_the_players_volume()
    {
        var speaker = new Loudspeaker();
        Audio.Device = speaker;
        Audio.MusicVolume = 0.5f;
        var usual = speaker.MusicGain;
        GameBGM.PlayAds(true);
        var hushed = speaker.MusicGain;
        GameBGM.PlayAds(false);
        Audio.Device = null;
        Audio.MusicVolume = 1;
        Assert.Equal([0.25f, 0, 0.25f], [usual, hushed, speaker.MusicGain]);
    }

    void Play() => Ads.play(Offer, () => outcomes.Add("reward"), () => outcomes.Add("fail"));

    sealed class Loudspeaker : IAudioDevice
    {
        public float MusicGain { get; set; }

        public void PlayMusic(Performance? music) { }

        public void PlayEffect(short[] samples, float gain) { }
    }

    sealed class ScriptedHost(Action<string> answer) : Host
    {
        protected override void Invoke(string method, string argument) => answer(method);
    }
}
