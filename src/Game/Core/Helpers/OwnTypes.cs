using System.Collections.Concurrent;
using System.Reflection;

namespace Fenggu.Game;

/// <summary>Where steps and behaviours are found by themselves: an assembly's classes, without its rows and those the compiler made.</summary>
static class OwnTypes
{
    static readonly ConcurrentDictionary<Assembly, Type[]> Known = [];

    public static Type[] Beside(Type member) => Known.GetOrAdd(member.Assembly, assembly =>
        Array.FindAll(assembly.GetTypes(), type => !type.Name.StartsWith('<') && !type.IsAssignableTo(typeof(Row))));
}
