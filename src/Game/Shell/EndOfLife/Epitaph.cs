namespace Fenggu.Game;

/// <summary>A life in the few lines that a historian would give it, since its chronicle is too long to be read through.</summary>
public static class Epitaph
{
    public static string Of(M_S_WuJiang player, float score) =>
        $"{Name(player)}{Career(player)}{Strength(player)}{Household()}{Friend()}\n史臣曰：{Verdict(score).Colored(Theme.Oxblood)}";

    static string Name(M_S_WuJiang player) => player.FullName() + (player.f_zi == "" ? "，" : $"，字{player.f_zi}，");

    static string Career(M_S_WuJiang player) => player.GetShiLi() switch
    {
        null => "终于草野。",
        _ when player.IsRuler() => M_S_City.All.Count(city => city.f_shili == player.f_shili) is > 0 and var cities
            ? $"南面称孤，据有{cities}城。" : "尝南面称孤，终失其国。",
        var faction => $"仕于{Life.MingCi(faction.ShowName())}，官至{player.f_guanjie}{player.f_guanzhi}。",
    };

    static string Strength(M_S_WuJiang player) => $"长于{M_G_Attribute.Ratings.MaxBy(rating => rating.In(player))!.f_showname}。";

    static string Household() => JiaZu.PeiOu is not { } spouse ? ""
        : $"与{Life.MingCi(spouse.FullName())}结发" + (JiaZu.Children.Count > 0 ? $"，有子女{JiaZu.Children.Count}人。" : "。");

    static string Friend() => M_S_WuJiang.All
        .Where(person => person.IsGeneralInPlay() && person.f_qinmi >= Closeness.Friend && !JiaZu.isChild(person))
        .MaxBy(person => person.f_qinmi) is { } friend ? $"与{Life.MingCi(friend.FullName())}最相友善。" : "";

    static string Verdict(float score) => score switch
    {
        >= 9 => "功盖一世，名垂竹帛。千载之下，犹凛凛有生气。",
        >= 7 => "雄才远略，威重海内，可谓非常之人，超世之杰矣。",
        >= 5 => "文武足用，所在有声，亦一时之良也。",
        >= 3 => "浮沉乱世，功过相参。虽无赫赫之名，其事亦足记也。",
        _ => "生逢乱世，志业未伸，事迹不显于时。惜哉！",
    };
}
