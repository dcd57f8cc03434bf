namespace Fenggu.Game.Tests;

public sealed class RegistryAndFilterTests : GameTest
{
    [Fact]
    public void SharedBehavioursAreOnePerLifeAndOthersNewEachTime()
    {
        var shared = Behaviours.Shared<IErrand>(nameof(Letter));
        Assert.Same(Letter.GetInstance(), shared);
        Assert.NotSame(shared, Assert.IsType<Letter>(Behaviours.Create<IErrand>(nameof(Letter))));
        DB.Clear();
        Assert.NotSame(shared, Behaviours.Shared<IErrand>(nameof(Letter)));
    }

    [Theory]
    [InlineData(""), InlineData("letter"), InlineData(nameof(IErrand)), InlineData(nameof(Stranger))]
    public void ANameOutsideTheFamilyGivesNothing(string name) =>
        Assert.Null(Behaviours.Shared<IErrand>(name) ?? Behaviours.Create<IErrand>(name));

    [Theory]
    [InlineData("白痴", true), InlineData("大白痴啊", true), InlineData("a*", true), InlineData("fuck", true)]
    [InlineData("fUck", false), InlineData("曹操", false), InlineData("", false)]
    public void TheNameFilter(string name, bool refused) => Assert.Equal(refused, zb_check.isBan(name));

    [Fact]
    public void AShuffleEmptiesItsListAndFavoursNoOrder()
    {
        List<int> list = [1, 2, 3];
        var orders = Enumerable.Range(0, 3000).CountBy(_ => string.Concat(list.Copy().RandomSequence())).ToList();
        Assert.Equal(6, orders.Count(order => order.Value is > 420 and < 580));
        list.RandomSequence();
        Assert.Empty(list);
    }

    interface IErrand;

    sealed class Letter : Singleton<Letter>, IErrand;

    sealed class Stranger;
}
