namespace Fenggu.Game;

// The paths by which the pictures of rows are asked for.
public static partial class ExtensionMethods
{
    /// <summary>头像: the head.</summary>
    public static string TouXiang(this M_S_WuJiang person, bool facesLeft = false) =>
        new PortraitPicture(PortraitView.Head, Likenesses.Of(person)) { FacesLeft = facesLeft }.Path;

    /// <summary>半身: the half-length figure.</summary>
    public static string BanShen(this M_S_WuJiang person, bool isUnarmed = false, bool facesLeft = false) =>
        new PortraitPicture(PortraitView.HalfLength, Likenesses.Of(person)) { IsUnarmed = isUnarmed, FacesLeft = facesLeft }.Path;

    /// <summary>全身: the whole figure, standing.</summary>
    public static string QuanShen(this M_S_WuJiang person, bool facesLeft = false) =>
        new PortraitPicture(PortraitView.Standing, Likenesses.Of(person)) { FacesLeft = facesLeft }.Path;

    public static string IconSprite(this M_G_CaiLiao material) => PictureFolder.Items.PathOf(material.f_tupian);

    public static string IconSprite(this M_G_BaoWu kind) => PictureFolder.Items.PathOf(kind.f_tupian);

    public static string IconSprite(this M_S_GuShu book) => PictureFolder.Items.PathOf(book.f_tupian);

    public static string IconSprite(this M_S_LessonII lesson) => PictureFolder.Items.PathOf(lesson.f_icon);

    public static string IconSprite(this M_G_CityJianZhu building) => PictureFolder.Buildings.PathOf(building.f_name);

    public static string PolicySprite(this M_G_CityJianZhu building) => PictureFolder.Policies.PathOf(building.f_zhengce);

    public static string IconSprite(this M_G_Attribute ability) => PictureFolder.Abilities.PathOf(ability.f_name);

    public static string IconSprite(this M_G_ZhenXing formation) => PictureFolder.Formations.PathOf(formation.f_name);

    /// <summary>The seal of a grade; none for one who has no grade.</summary>
    public static string? IconSprite(this GuanJie grade) => grade == GuanJie.无 ? null : PictureFolder.Grades.PathOf($"{grade}");

    /// <summary>The frame around an icon of this rarity.</summary>
    public static string RareSprite(this Rare rare) => Art.GradeTile(rare is >= Rare.凡品 and <= Rare.逸品 ? (int)rare + 1 : 1);
}
