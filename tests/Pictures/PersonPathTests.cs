namespace Fenggu.Pictures.Tests;

public class PersonPathTests
{
    public static TheoryData<string, PortraitPicture> Portraits => new()
    {
        { "Texture/TouXiang/关羽", new(PortraitView.Head, new("关羽")) },
        { "Texture/TouXiang/", new(PortraitView.Head, new("")) },
        { "Texture/BanShen/关羽@42", new(PortraitView.HalfLength, new("关羽", 42)) },
        { "Texture/BanShen/关羽@unarmed", new(PortraitView.HalfLength, new("关羽")) { IsUnarmed = true } },
        { "Texture/BanShen/关羽@8@unarmed@left", new(PortraitView.HalfLength, new("关羽", 8)) { IsUnarmed = true, FacesLeft = true } },
        { "Texture/QuanShen/小女孩@left", new(PortraitView.Standing, new("小女孩")) { FacesLeft = true } },
    };

    public static TheoryData<string, ChampionPicture> Champions => new()
    {
        { "Texture/Champion/Rest/-/红/关羽", new(ChampionPicture.OwnWeapon, "红", new("关羽")) },
        { "Texture/Champion/2/无/白/孙尚香", new(ChampionPicture.Unarmed, "白", new("孙尚香")) { Pose = RidingPose.Stride2 } },
        { "Texture/Champion/Raise/蛇矛/黑/张飞@30", new("蛇矛", "黑", new("张飞", 30)) { Pose = RidingPose.Raise } },
    };

    [Theory]
    [MemberData(nameof(Portraits))]
    public void A_portrait_is_read_as_it_was_written(string path, PortraitPicture portrait)
    {
        Assert.Equal(path, portrait.Path);
        Assert.Equal(portrait, PortraitPicture.Read(path));
    }

    [Fact]
    public void A_face_with_an_at_sign_in_its_name_keeps_its_path_and_is_known_by_what_stands_before()
    {
        var portrait = new PortraitPicture(PortraitView.Head, new("某甲@旧", 30));

        Assert.Equal("Texture/TouXiang/某甲@旧@30", portrait.Path);
        Assert.Equal(new(PortraitView.Head, new("某甲")), PortraitPicture.Read(portrait.Path));
    }

    [Theory]
    [MemberData(nameof(Champions))]
    public void A_champion_is_read_as_he_was_written(string path, ChampionPicture champion)
    {
        Assert.Equal(path, champion.Path);
        Assert.Equal(champion, ChampionPicture.Read(path));
    }

    [Fact]
    public void A_small_figure_has_a_path_for_each_pose()
    {
        Assert.Equal("Texture/Figure/Rider/女/Rest", FigurePicture.Rider("女").Path);
        Assert.Equal("Texture/Figure/Foal/3", (FigurePicture.Foal with { Pose = RidingPose.Stride3 }).Path);
    }

    [Theory]
    [InlineData("Texture/Item/玉璧")]
    [InlineData("Texture/Champion/Dance/-/红/关羽")]
    [InlineData("Texture/Champion/Rest/-/红")]
    public void What_shows_no_person_is_not_read(string path)
    {
        Assert.Null(PortraitPicture.Read(path));
        Assert.Null(ChampionPicture.Read(path));
    }
}
