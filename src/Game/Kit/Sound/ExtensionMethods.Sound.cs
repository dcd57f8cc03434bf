namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    public static void Play(this BGM bgm) => GameBGM.Play(bgm);

    public static void Play(this SE se) => GameSE.Play(se);
}
