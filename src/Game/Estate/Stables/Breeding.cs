namespace Fenggu.Game;

/// <summary>配种: a city's groom pairs two of the player's horses, and the foal takes after one of them.</summary>
public sealed class Breeding(M_S_BaoWu one, M_S_BaoWu other, M_S_City city)
{
    public int Fee => Mathf.RoundToInt((one.BuyJiaGe(city) + other.BuyJiaGe(city)) * 0.5f);

    /// <summary>A famous horse is of no breed and passes nothing on.</summary>
    public List<M_G_MaType> Breeds => M_G_MaType.FindEntities(breed => breed.f_baowu == one.f_baowu || breed.f_baowu == other.f_baowu);

    public string? Refusal =>
        Mansion.LevelOf(Stable.Name) == 0 ? "你的府邸尚未修建马舍，无法进行配种"
        : !Stable.HasRoom ? "你的马舍位置已满，无法进行配种"
        : Breeds is [] ? "两匹都是举世无双的名马，无法配种" : null;

    public static int TimesLeft(M_S_BaoWu horse) => horse.f_params_int.FirstOrDefault();

    public void Breed()
    {
        ZhuJue.f_gold -= Fee;
        city.f_guanxi++;
        foreach (var parent in (M_S_BaoWu[])[one, other]) parent.f_params_int = [TimesLeft(parent) - 1, .. parent.f_params_int.Skip(1)];
        Stable.Admit(RandomA.One(Breeds), MaType.配种);
    }
}
