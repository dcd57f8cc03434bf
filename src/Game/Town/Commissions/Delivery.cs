namespace Fenggu.Game;

/// <summary>A commission that is fetched at its marker and carried to a distant city. It is paid on entering that city.</summary>
public abstract class Delivery(int pay) : InnCommission
{
    /// <summary>Stands for the destination in a template's description.</summary>
    public const string Place = "[var=didian]";

    const int Nearest = 16, Farthest = 30;

    public override string Demand => "远行半月上下";

    protected override Wage Wage => Wage.Gold(pay);

    protected M_G_City Destination => M_G_City.Require(_Event.f_param_str[0]);

    /// <summary>One of the cities at the right distance; at the edge of the world, the nearest beyond it.</summary>
    public static M_G_City RandomCity(Vector2 pos)
    {
        float Way(M_G_City city) => Math.Abs(city.f_pos.X - pos.X) + Math.Abs(city.f_pos.Y - pos.Y);
        var farEnough = M_G_City.FindEntities(city => Way(city) >= Nearest);
        return RandomA.Pick(farEnough.FindAll(city => Way(city) <= Farthest)) ?? farEnough.MinBy(Way)!;
    }

    public override void Create(M_G_Event eventg, M_S_City city)
    {
        base.Create(eventg, city);
        _Event.f_desc = "";
    }

    public override void Accept()
    {
        base.Accept();
        if (_Event is not { f_mappoint: { } point, f_param_str: [] }) return;
        _Event.f_param_str = [RandomCity(point.f_pos).f_name];
        _Event.f_desc = _Event.f_eventg.f_desc.Replace(Place, Destination.f_showname);
    }

    protected override void StartEvent() => CamaraManager.GoOnErrand(Destination.f_name, Later(() => Succeed().Invoke()));
}

/// <summary>送信: an official's letter.</summary>
public sealed class E_SongXin() : Delivery(pay: 200)
{
    public override string Requester => "官员";

    protected override string Plea => $"我有一封信函需要送至{Destination.f_showname}，{PlayerName}{ZhuJue.I.GetChengHu()},可以请你帮个忙吗？";

    protected override string Notice => "这是一名地方官员发来的委托，他有一封重新信件，希望有人能帮忙送达。";

    protected override string Outcome => "信函送达";

    protected override int Standing => 7;
}

/// <summary>运送: a merchant's goods.</summary>
public sealed class E_YunSong() : Delivery(pay: 250)
{
    public override string Requester => "商人";

    protected override string Plea => $"{PlayerName}大人能帮忙将这批货物运送到{Destination.f_showname}吗？当然，报酬方面我是不会吝啬的。";

    protected override string Notice => "这是一名商人发来的委托，他有一批货物需要运送，希望有人能帮忙护送一程。";

    protected override string Outcome => "货物送达";
}
