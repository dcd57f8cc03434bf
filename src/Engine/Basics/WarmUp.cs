using System.Reflection;
using System.Runtime.CompilerServices;

namespace Fenggu.Engine;

/// <summary>Even precompiled code is looked up, linked and has its types loaded at its first call. This does so ahead.</summary>
public static class WarmUp
{
    const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Makes all methods in the assemblies of these types ready to be called, and runs none of them.</summary>
    public static Task InBackground(params Type[] oneOfEach) => Task.Factory.StartNew(
        () => Guard.Run(() => Link(oneOfEach.SelectMany(type => type.Assembly.GetTypes()))), TaskCreationOptions.LongRunning);

    static void Link(IEnumerable<Type> types)
    {
        foreach (var type in types.Where(type => !type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate))))
            foreach (var method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)))
                if (method is { IsAbstract: false, ContainsGenericParameters: false }) RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
