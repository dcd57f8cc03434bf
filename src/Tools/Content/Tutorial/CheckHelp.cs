using System.Reflection;

namespace Fenggu.Tools;

/// <summary>Every help button has its topic and every topic its button, its title and its texts.</summary>
sealed class CheckHelp : IContentCheck
{
    public void Check(ContentBuild build)
    {
        var asked = typeof(HelpAttribute).Assembly.GetTypes().Select(type => type.GetCustomAttribute<HelpAttribute>()?.Topic)
            .OfType<string>().Append(RenDiBianGengWindow.OwnSeatHelp).Distinct().ToList();
        var written = M_G_Help.All.Select(row => row.f_type).Distinct().ToList();
        foreach (var topic in asked.Except(written)) build.Unknown(new Place(build.FileOf<M_G_Help>()), "help topic", topic, written);
        foreach (var paragraph in M_G_Help.All) build.Expect(paragraph, paragraph.f_desc != "", "has no text");
        foreach (var first in M_G_Help.All.DistinctBy(row => row.f_type))
        {
            build.Expect(first, first.f_title != "", "opens a topic without a title");
            build.Expect(first, asked.Contains(first.f_type), "opens a topic that no class is marked with");
        }
    }
}
