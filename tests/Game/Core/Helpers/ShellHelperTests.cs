namespace Fenggu.Game.Tests;

public sealed class ShellHelperTests : GameTest
{
    [Fact]
    public void Shared_behaviours_are_one_per_life_and_others_new_each_time()
    {
        var shared = Behaviours.Shared<IErrand>(nameof(Letter));
        Assert.Same(Letter.GetInstance(), shared);
        Assert.NotSame(shared, Assert.IsType<Letter>(Behaviours.Create<IErrand>(nameof(Letter))));
        DB.Clear();
        Assert.NotSame(shared, Behaviours.Shared<IErrand>(nameof(Letter)));
    }

    [Theory]
    [InlineData(""), InlineData("letter"), InlineData(nameof(IErrand)), InlineData(nameof(Stranger))]
    public void A_name_outside_the_family_gives_nothing(string name) =>
        Assert.Null(Behaviours.Shared<IErrand>(name) ?? Behaviours.Create<IErrand>(name));

    [Theory]
    [InlineData("白痴", true), InlineData("大白痴啊", true), InlineData("a*", true), InlineData("fuck", true)]
    [InlineData("fUck", false), InlineData("曹操", false), InlineData("", false)]
    public void A_name_is_refused_for_a_bad_word_in_it(string name, bool refused) => Assert.Equal(refused, zb_check.isBan(name));

    [Fact]
    public void A_shuffle_empties_its_list_and_favours_no_order()
    {
        List<int> list = [1, 2, 3];
        var orders = Enumerable.Range(0, 30_000).CountBy(_ => string.Concat(list.Copy().RandomSequence())).ToList();
        Assert.Equal(6, orders.Count(order => order.Value is > 4700 and < 5300));
        list.RandomSequence();
        Assert.Empty(list);
    }

    [Fact]
    public void A_node_takes_the_turn_and_the_place_of_a_matrix()
    {
        var node = new Node();
        node.Matrix4x4(new(0, -1, 0, 30, 1, 0, 0, 40, 0, 0, 1, 0, 0, 0, 0, 1));
        Assert.Equal((new Vector2(30, 40), Vector2.One), (node.Position, node.ScaleXY));
        Assert.Equal(90, node.Rotation, 0.01);
    }

    interface IErrand;

    sealed class Letter : Singleton<Letter>, IErrand;

    sealed class Stranger;
}
