namespace Fenggu.Game;

/// <summary>马舍: foals are taken in for grain and are horses a year later.</summary>
public static class Stable
{
    public const string Name = "马舍";
    const int MostBreedings = 3;

    public static M_S_FuDiSheShi Building => Mansion.Facility(Name)!;

    public static int Capacity => Building.f_lv > 0 ? Building.f_params_int[0] : 0;

    public static bool HasRoom => M_S_MaShe.CountEntities < Capacity;

    public static int Age(this M_S_MaShe foal) => (Option.I.f_nian - foal.f_year) * GameDay.DaysInYear + Option.f_day - foal.f_day;

    public static bool IsGrown(this M_S_MaShe foal) => foal.Age() >= foal.f_maxday;

    public static M_S_MaShe TakeIn(MaJuTypeDetail kind)
    {
        CangKu.Qty_LiangShi -= kind.value;
        var grade = kind.GradeAt(RandomA.Range(0, 100));
        return Admit(RandomA.One(M_G_MaType.FindEntities(breed => breed.f_baowu.f_rare == grade)), kind.type);
    }

    /// <summary>The last step of getting a foal, which saves.</summary>
    public static M_S_MaShe Admit(M_G_MaType breed, MaType origin)
    {
        var foal = M_S_MaShe.NewEntity();
        foal.f_name = ID.create();
        foal.f_type = breed;
        foal.f_lingyang_type = origin;
        foal.f_year = Option.I.f_nian;
        foal.f_day = Option.f_day;
        foal.f_maxday = GameDay.DaysInYear;
        DB.Save();
        return foal;
    }

    public static M_S_BaoWu Collect(M_S_MaShe foal)
    {
        var horse = ShengChenUtil.CreateBaoWu(foal.f_type.f_baowu, ZhuJue.I, NeedCaiLiao: false);
        horse.f_params_int = [RandomA.Range(0, MostBreedings + 1)];
        foal.Delete();
        GameChengJiu.Up(ChengJiu.育马);
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}培育出了{horse.f_showname.DarkRareColorText(horse.f_baowu.f_rare)}。");
        DB.Save();
        return horse;
    }
}
