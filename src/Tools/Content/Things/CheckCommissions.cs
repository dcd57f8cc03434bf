namespace Fenggu.Tools;

/// <summary>Every commission names its kind and uses that kind's placeholder; every city can draw three; every find exists.</summary>
sealed class CheckCommissions : IContentCheck
{
    public void Check(ContentBuild build)
    {
        build.ExpectDistinctNames<M_G_Event>();
        foreach (var template in M_G_Event.All)
        {
            if (Behaviours.Create<IEvent>(template.f_classname) is { } kind) CheckTemplate(build, template, kind);
            else build.Error(template, $"needs one of these kinds: {string.Join(' ', Behaviours.Names<IEvent>())}");
        }
        if (M_G_Event.All.Count(template => template is { f_canrandom: true, f_isusual: true, f_iscailiaoreward: false }) < 3)
            build.Error(build.FileOf<M_G_Event>(), "needs three templates that every city may draw");
        foreach (var grade in new[] { Rare.凡品, Rare.上品, Rare.珍品 })
        {
            build.ExpectSome<M_S_ShengChanTuZhi>($"a {grade} blueprint to dig up", blueprint => blueprint.f_rare == grade);
            build.ExpectSome<M_G_MaType>($"a {grade} breed to tame", breed => breed.f_baowu?.f_rare == grade);
        }
    }

    static void CheckTemplate(ContentBuild build, M_G_Event template, IEvent kind)
    {
        void ExpectPlaceholder(string mark, bool isFilled) => build.Expect(
            template, "desc", template.f_desc.Contains(mark) == isFilled, isFilled ? $"needs {mark}" : $"has {mark}, which nobody fills");

        ExpectPlaceholder(Delivery.Place, kind is Delivery);
        ExpectPlaceholder(ContestEncounter.Person, kind is ContestEncounter);
        build.Expect(template, kind is not FightCommission || template.f_iscailiaoreward, "pays a speciality, so it needs iscailiaoreward");
        build.Expect(template, kind is not XunMaEvent || !(template.f_canrandom && template.f_isusual), "must not be drawable");
        if (kind is InnCommission { Requester: var requester })
            build.Expect(template, M_G_WuJiang.GetEntity(requester) != null, $"is asked by 「{requester}」, who is not among the people");
    }
}
