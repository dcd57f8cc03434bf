namespace Fenggu.Tools;

/// <summary>One command of `./dev`. Every class that implements it is found by itself.</summary>
interface IDevCommand
{
    string Name { get; }

    /// <summary>Its arguments and what it does, in one line.</summary>
    string Usage { get; }

    /// <returns>The exit code.</returns>
    int Run(Arguments arguments);
}
