namespace Fenggu.Game.Tests;

public sealed class PostsTests : LittleLifeTest
{
    static List<string> Titles(GuanJie grade) =>
        M_G_GuanWei.FindEntities(post => post.f_zhiye == ZhiYe.武官 && post.f_guanjie == grade).ConvertAll(post => post.f_showname);

    static string Draw(M_S_WuJiang person)
    {
        person.f_guanzhi = "";
        GuanZhi.RandomGuanZhi(person);
        return person.f_guanzhi;
    }

    [Fact]
    public void The_emptier_post_is_the_likelier()
    {
        var crowded = Titles(GuanJie.九品)[0];
        var empty = Titles(GuanJie.九品)[1];
        foreach (var title in new[] { crowded, crowded, crowded, crowded, empty }) General(ID.create()).f_guanzhi = title;
        Assert.InRange(Enumerable.Range(0, 2200).Count(_ => Draw(Player) == empty), 1290, 1510);
    }

    [Fact]
    public void A_unique_post_is_shared_only_when_none_is_free()
    {
        var titles = Titles(GuanJie.一品);
        Player.f_guanjie = GuanJie.一品;
        foreach (var title in titles.Skip(1)) General(title, GuanJie.一品).f_guanzhi = title;
        var holder = General("holder", GuanJie.一品);
        holder.f_guanzhi = titles[0];
        holder.f_shili = "曹操";
        Assert.Equal([titles[0]], Outcomes(() => Draw(Player)));

        holder.f_shili = Player.f_shili;
        Assert.Equal(titles.Order(), Outcomes(() => Draw(Player)));
    }

    [Fact]
    public void The_last_unique_post_is_held_back_in_the_players_faction()
    {
        foreach (var title in Titles(GuanJie.一品).Skip(1)) General(title, GuanJie.一品);
        var climber = General("climber", GuanJie.二品);
        Assert.False(GuanZhi.CanShengGuan(climber));
        Assert.True(GuanZhi.CanShengGuan(General("junior")));
        Player.f_shili = "曹操";
        Assert.True(GuanZhi.CanShengGuan(climber));
        Assert.False(GuanZhi.CanShengGuan(M_S_WuJiang.Require(Titles(GuanJie.一品)[1])));
    }
}
