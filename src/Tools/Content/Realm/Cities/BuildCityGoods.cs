namespace Fenggu.Tools;

/// <summary>Links materials to cities and blueprints, and makes the forging offers and the lines of the cities' pop-ups.</summary>
sealed class BuildCityGoods : IContentStep
{
    public BuildStage Stage => BuildStage.Goods;

    public void Run(ContentBuild build)
    {
        OtherToDB.SetCityCailiao();
        OtherToDB.SetShengChanCaiLiao();
        OtherToDB.CreateCityTuZhi();
        OtherToDB.CreateCityTeZheng();
    }
}
