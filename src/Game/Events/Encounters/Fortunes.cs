namespace Fenggu.Game;

/// <summary>算命: a fortune teller prays for a fee, and a refusal brings the ill luck he foretold.</summary>
public sealed class SJE_13_SuanMing() : Encounter("算命")
{
    const string Pray = "求平安";
    const int Heard = 6, Unheard = 7, Fee = 400;

    public override EventTerms Terms => new(Pray, Heard, Unheard);

    public override void EventMsg(string msg, int nextindex)
    {
        GameResult.Begin();
        var row = msg == Pray ? Prayer() : Curse();
        ZhuJuePage.NextSeasonFinish();
        GoOn(row);
    }

    static int Prayer()
    {
        Pay(Fee);
        if (!RandomA.Percent(75)) return Unheard;
        ZhuJue.JianMingShu(true, -RandomA.Range(10, 16));
        Good("你的命数提升了");
        return Heard;
    }

    static int Curse()
    {
        var harm = RandomA.Range(5, 11);
        if (RandomA.Percent(50))
        {
            ZhuJue.JianMingShu(true, harm);
            Bad("你的命数下降了");
        }
        else LoseHealth(harm);
        return Ends;
    }
}

/// <summary>试药: an untried elixir, as likely to strengthen as to poison.</summary>
public sealed class SJE_14_ShiYao() : Encounter("试药")
{
    const string Swallow = "服用丹药";
    const int Strengthened = 4, Poisoned = 5, SickStamina = 30;

    public override EventTerms Terms => new(Swallow, Strengthened, Poisoned);

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg != Swallow)
        {
            finish();
            return;
        }
        GameResult.Begin();
        var row = RandomA.Percent(50) ? Strengthen() : Poison();
        ZhuJuePage.NextSeasonFinish();
        GoOn(row);
    }

    static int Strengthen()
    {
        ZhuJue.JianTiPo(true, -RandomA.Range(5, 11));
        Good("你的健康提升了");
        var ability = RandomA.One(M_G_Attribute.FindEntities(ability => ability.f_ismain));
        ZhuJue.I.Set(ability.f_dbname, ZhuJue.I.Get<int>(ability.f_dbname) + 1);
        Good($"{ability.f_showname}+1");
        return Strengthened;
    }

    static int Poison()
    {
        if (ZhuJue.f_tili > SickStamina)
        {
            ZhuJue.I.f_isshengbing = true;
            ZhuJue.f_tili = SickStamina;
        }
        Bad("你生病了");
        LoseHealth(RandomA.Range(5, 11));
        return Poisoned;
    }
}
