using System.Reflection;
using System.Reflection.Emit;

namespace Fenggu.Tools.Tests;

/// <summary>Holds the mark against the compiled code. Whether play really gets to an opener is for `./dev lives` to show.</summary>
public sealed class UnopenedTests
{
    const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    static readonly Dictionary<short, OpCode> Codes =
        typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    static readonly ILookup<Type, Type> Openers = (
        from type in typeof(Screen).Assembly.GetTypes()
        let home = Outermost(type)
        where !IsNavigator(home)
        from method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own))
        from screen in ScreensMadeBy(method, [])
        select (screen, home)).Distinct().ToLookup(pair => pair.screen, pair => pair.home);

    [Fact]
    public void An_unopened_screen_names_all_the_code_that_would_open_it() => Assert.All(ScreensMet.Kinds.Where(IsMarked), screen =>
        Assert.Equal($"{screen.Name}: {Names(Mark(screen)!.IdleOpeners)}", $"{screen.Name}: {Names(Openers[screen])}"));

    [Fact]
    public void Every_other_screen_has_an_opener_in_play() => Assert.Equal("", Names(ScreensMet.Kinds.Where(screen =>
        screen.IsSealed && !IsMarked(screen) && Openers[screen].All(IsMarked))));

    static UnopenedAttribute? Mark(Type type) => type.GetCustomAttribute<UnopenedAttribute>();

    static bool IsMarked(Type type) => Mark(type) != null;

    static bool IsNavigator(Type type) => type == typeof(GameWindow) || type == typeof(GamePage);

    static Type Outermost(Type type) => type.DeclaringType is { } outer ? Outermost(outer) : type;

    static string Names(IEnumerable<Type> types) => string.Join(' ', types.Select(type => type.Name).Order());

    /// <summary>By itself, or through an opener of the navigators.</summary>
    static List<Type> ScreensMadeBy(MethodBase method, HashSet<MethodBase> followed) =>
    [
        .. CallsOf(method).SelectMany(call => call.Target.DeclaringType switch
        {
            { } made when call.Code == OpCodes.Newobj && made.IsAssignableTo(typeof(Screen)) => [made],
            { } owner when IsNavigator(Outermost(owner)) && followed.Add(call.Target) => ScreensMadeBy(call.Target, followed),
            _ => [],
        }),
    ];

    static IEnumerable<(OpCode Code, MethodBase Target)> CallsOf(MethodBase method)
    {
        var bytes = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        var ofType = method.DeclaringType!.GetGenericArguments();
        var ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (var at = 0; at < bytes.Length;)
        {
            var code = Codes[bytes[at] == OpCodes.Prefix1.Value ? (short)(bytes[at] << 8 | bytes[at + 1]) : bytes[at]];
            at += code.Size;
            if (code.OperandType == OperandType.InlineMethod)
                yield return (code, method.Module.ResolveMethod(BitConverter.ToInt32(bytes, at), ofType, ofMethod)!);
            at += code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(bytes, at),
                _ => 4,
            };
        }
    }
}
