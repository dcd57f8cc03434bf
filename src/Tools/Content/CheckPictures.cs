using Fenggu.Graphics;

namespace Fenggu.Tools;

/// <summary>Every picture that a row names has a painter or a file.</summary>
sealed class CheckPictures : IContentCheck
{
    public void Check(ContentBuild build)
    {
        void Expect<TRow>(IEnumerable<TRow> rows, Func<TRow, string?> pathOf) where TRow : Row
        {
            foreach (var row in rows)
                if (pathOf(row) is { } path)
                    build.Expect(row, PictureCatalogue.Shipped.Describe(path) != null, $"names the picture 「{path}」, which nobody paints");
        }

        Expect(M_G_BaoWu.All, item => item.IconSprite());
        Expect(M_G_CaiLiao.All, material => material.IconSprite());
        Expect(M_S_GuShu.All, book => book.IconSprite());
        Expect(M_S_LessonII.All, lesson => lesson.IconSprite());
        Expect(M_G_BingZhong.All, troop => troop.IconSprite());
        Expect(M_G_CityJianZhu.All, building => building.IconSprite());
        Expect(M_G_CityJianZhu.All, building => building.PolicySprite());
        Expect(M_G_ZhenXing.All, formation => formation.IconSprite());
        Expect(M_G_Attribute.All, ability => ability.IconSprite());
        Expect(M_G_GuanJie.All, grade => grade.f_guanjie.IconSprite());
    }
}
