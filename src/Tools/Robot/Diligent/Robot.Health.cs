namespace Fenggu.Tools;

// How the diligent robot looks after its life: it rests in time, and goes to the wandering masters when its years are running out.
sealed partial class Robot
{
    const int Tired = 65, YearsInHand = 12;

    /// <summary>Rests first where he is tired or ill: an illness costs years of his life.</summary>
    bool IsFit(int stamina = Tired)
    {
        if (HasTime && (ZhuJue.f_tili < stamina || ZhuJue.f_isshengbing))
        {
            Rest();
            ComeFree();
        }
        return HasTime && !ZhuJue.f_isshengbing;
    }

    void SeekMasters()
    {
        foreach (var art in (MastersArt[])[MastersArt.Prayer, MastersArt.Acupuncture])
        {
            if (!HasTime || art.IsUsed || art.Level >= ZhuJue.f_old + YearsInHand || art.Price > ZhuJue.f_gold) continue;
            var master = M_S_WuJiang.Require(art.Master);
            if (M_S_City.GetEntity(master.f_suozai) is not { } city || !IsOpenToHim(city)) continue;
            if (DaysTo(city) >= Math.Min(LongestQuest, DaysLeft) || !MakeFor(city)) continue;
            Pursue($"see {art.Master}", () => !HasTime || art.IsUsed || art.Price > ZhuJue.f_gold, () =>
                TownChoice("有劳仙长", "有劳先生", art.Art) ?? (GameDialogue.Running == null ? ToTownsman(master) : null));
            ComeFree();
        }
    }
}
