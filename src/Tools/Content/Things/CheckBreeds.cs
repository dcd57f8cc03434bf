namespace Fenggu.Tools;

/// <summary>Every ordinary horse has a breed, and no foal can grow into a second of a kind.</summary>
sealed class CheckBreeds : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var breed in M_G_MaType.All)
            build.Expect(breed, breed.f_baowu is { f_itemtype: ItemType.骏马, f_isunique: false }, "must grow into an ordinary horse");
        foreach (var horse in M_G_BaoWu.FindEntities(item => item is { f_itemtype: ItemType.骏马, f_isunique: false }))
            build.Expect(horse, M_G_MaType.All.Any(breed => breed.f_baowu == horse), "has no breed in M_G_MaType");
        foreach (var grade in Expectations.DrawnGrades)
            build.ExpectSome<M_G_MaType>($"a {grade} breed", breed => breed.f_baowu?.f_rare == grade);
    }
}
