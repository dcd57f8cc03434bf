namespace Fenggu.Game.Tests;

public sealed class EpitaphTests : FamilyTest
{
    [Fact]
    public void An_epitaph_names_spouse_children_and_a_friend_who_is_not_one_of_them()
    {
        SampleFamily.Heir();
        var friend = SampleFamily.Friend(Closeness.Friend);
        var words = new Text(Epitaph.Of(Player, score: 0)).PlainText;
        Assert.Contains($"与{JiaZu.PeiOu!.FullName()}结发，有子女1人。与{friend.FullName()}最相友善。", words);
    }

    [Fact]
    public void A_life_ends_without_a_lord_or_as_a_ruler_without_a_city()
    {
        HeadStart.Give(Standing.Ruler);
        Assert.Contains("据有", Epitaph.Of(Player, score: 5));
        M_S_City.ForEachEntity(city => city.f_shili = "");
        Assert.Contains("终失其国", Epitaph.Of(Player, score: 5));
        Player.f_shili = "";
        Assert.Contains("终于草野", Epitaph.Of(Player, score: 5));
    }
}
