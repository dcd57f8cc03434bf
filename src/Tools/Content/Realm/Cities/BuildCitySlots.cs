namespace Fenggu.Tools;

/// <summary>Completes the cities' building slots and derives their troop types and first buildings.</summary>
sealed class BuildCitySlots : IContentStep
{
    public BuildStage Stage => BuildStage.Slots;

    public void Run(ContentBuild build)
    {
        // One run adds at most two of the six small buildings, and six of the nine large ones.
        for (var run = 0; run < 3; run++) TestTemp.RandomCityInfo1();
        TestTemp.RandomCityInfo2();
        for (var run = 0; run < 2; run++) TestTemp.RandomCityInfo3();
        TestTemp.CreateSCityJianZhu();
        OtherToDB.SetCityJianZhu();
        OtherToDB.SetBingZhongCity();
        OtherToDB.CreateCityBingZhong();
        OtherToDB.CreateJBCityJianZhu();
    }
}
