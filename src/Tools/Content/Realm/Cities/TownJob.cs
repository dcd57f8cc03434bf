namespace Fenggu.Tools;

/// <summary>A job among the town people. Its holder is named after it: the two halves serve as surname and given name.</summary>
sealed record TownJob(string Xing, string Ming, string Facility, string Portrait)
{
    public void HireEverywhere() => M_G_City.ForEachEntity(HireIn);

    /// <summary>Hires in the cities that have the job's facility among their features.</summary>
    public void HireWhereFeatured() => M_G_City.ForEachEntity(HireIn, city => city.f_tezhengs.Contains(Facility));

    public void HireIn(M_G_City city)
    {
        var person = M_G_NPC.NewEntity();
        person.f_zhiye = Xing + Ming;
        person.f_name = $"{person.f_zhiye}_{city.f_name}";
        person.f_xing = Xing;
        person.f_ming = Ming;
        person.f_suozai = city.f_name;
        person.f_sheshi = Facility;
        person.f_touxiang = Portrait;
    }
}
