namespace Fenggu.Game;

// What a person can do, and learn.
public static partial class ExtensionMethods
{
    /// <summary>His working abilities as of now. Ask anew after a change.</summary>
    public static CharacterNengLi GetNengLi(this M_S_WuJiang person) => new(person);

    public static bool HasUpAttr(this M_S_LessonII lesson) => PersonAbilities.CanTeachPlayer(lesson);
}
