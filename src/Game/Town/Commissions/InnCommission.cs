namespace Fenggu.Game;

/// <summary>委托: posted at a city's inn. Taking it puts a marker near the city; doing it pays and raises the player's standing.</summary>
public abstract class InnCommission : Commission
{
    /// <summary>What it takes, in a few words.</summary>
    public abstract string Demand { get; }

    /// <summary>What the waiter says of it.</summary>
    protected abstract string Notice { get; }

    /// <summary>The title of the result.</summary>
    protected abstract string Outcome { get; }

    protected virtual int Standing => 6;

    protected M_S_City City => M_S_City.Require(_Event.f_cityname);

    protected abstract Wage Wage { get; }

    public override void Create(M_G_Event eventg, M_S_City city)
    {
        NewRow(eventg);
        _Event.f_isweituo = true;
        _Event.f_cityname = city.f_name;
        _Event.f_reward = Wage.Text;
    }

    public override EventInfo Info() => new(_Event.f_reward);

    public override string WeiTuoString() => Notice;

    public override void Accept()
    {
        var city = City.f_city;
        if (_Event.f_isaccept || GameEvent.RandomPos(city) is not { } place) return;
        Mark(place, MapPointType.事件, _Event.f_showname);
        _Event.f_isaccept = true;
        var notice = M_S_ShiLiXiaoXi.NewEntity();
        notice.f_type = ShiLiXiaoXiType.委托;
        notice.f_title = $"{city.f_showname}的委托";
        notice.f_desc = $"前往{$"{city.f_showname}{place.GetFangWei(city.f_pos)}郊城外".Colored(Ink.Name)}"
            + $"完成{_Event.f_showname.BanKuoHao().Colored(Ink.Name)}委托。";
        notice.f_param_str = [_Event.f_name];
    }

    public override void Clear()
    {
        M_S_ShiLiXiaoXi.FindEntity(notice => notice.f_type == ShiLiXiaoXiType.委托 && notice.f_param_str.Contains(_Event.f_name))?.Delete();
        base.Clear();
    }

    /// <summary>Pays and closes the commission at once.</summary>
    /// <returns>What tells the player of it.</returns>
    protected Action Succeed()
    {
        var city = City;
        var wage = Wage;
        wage.Pay();
        city.f_guanxi += Standing;
        Life.Add($"{Life.MingCi(PlayerName)}完成了{Life.MingCi(city.ShowName())}的委托任务，获得了{wage.Text}。");
        Close();
        return () =>
        {
            GameResult.ShowResult(Outcome, $"获得了{wage.Stressed}");
            GameResult.Say($"你在{city.ShowName()}的影响力提升了", ResultType.GOOD);
        };
    }
}

/// <summary>What a commission pays: its words, the same with the main thing in colour, and the paying.</summary>
public sealed record Wage(string Text, string Stressed, Action Pay)
{
    public static Wage Gold(int amount) => Of(amount, "资金", () => ZhuJue.f_gold += amount);

    public static Wage Goods(int amount, string material) => Of(amount, material, () => CangKu.AddCaiLiao(material, amount));

    public static Wage One(M_G_CaiLiao material) =>
        new(material.f_showname, Life.MingCi(material.f_showname), () => CangKu.AddCaiLiao(material.f_name, 1));

    static Wage Of(int amount, string what, Action pay) => new($"{amount}{what}", Life.MingCi($"{amount}") + what, pay);
}
