namespace Fenggu.Engine;

/// <summary>Opens a screen with sample data in the real program, in place of its title: `--sample ASSEMBLY NAME` finds it.</summary>
public interface ISampleOpener
{
    void Open(string name, ulong seed);
}
