namespace Fenggu.Tools.Tests;

public sealed class ErrorPlaceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        Catalogue.Database.Empty();
    }

    [Fact]
    public void One_run_reports_each_slip_at_the_line_where_it_was_typed()
    {
        (string File, string Right, string Wrong, string Report)[] slips =
        [
            ("things/M_G_City+goods.csv", "环首刀", "环手刀", "did you mean 「环首刀」"),
            ("things/M_S_GuShu.csv", ",difficult,", ",dificult,", "did you mean 「difficult」"),
            ("people/people.csv", "name,zi,", "name,zj,", "lacks the column 「zi」"),
            ("people/people.csv", "174 何进 洛阳", "174 何进 落阳", "did you mean 「洛阳」"),
            ("people/dice.csv", "卢植,14", "卢植,I4", "is no whole number"),
            ("realm/M_G_City.csv", "|文才学堂", "|文采学堂", "did you mean 「文才学堂」"),
            ("realm/M_G_SheShi.csv", ",工坊,", ",工房,", "did you mean 「工坊」"),
            ("realm/M_G_NPC.csv", "ALL,酒馆", "ALL,酒官", "did you mean 「酒馆」"),
            ("realm/battlefields/单桥.txt", "平平路平水", "平平路平氷", "「氷」 is none of"),
            ("realm/battlefields/单桥.txt", "水平路平平", "水山路平平", "needed for a line-up"),
            ("realm/world.txt", "┌─", "┌·", "dead end of a road"),
            ("realm/roads.csv", "北平,蓟,", "北平,,", "to「」 unknown"),
            ("realm/geography.txt", "river 黄河", "rivr 黄河", "「rivr」 is none of"),
        ];
        ContentCopy.Into(folder);
        var expected = slips.Select(slip => (Place: Replace(slip.File, slip.Right, slip.Wrong), slip.Report)).ToList();

        var build = ContentBuild.Run(folder);
        build.RunChecks();

        Assert.All(expected, slip => Assert.Contains(build.Errors, error => error.Place == slip.Place && error.Text.Contains(slip.Report)));
    }

    Place Replace(string file, string right, string wrong)
    {
        var path = Path.Combine(folder, file);
        var lines = File.ReadAllLines(path);
        var index = Array.FindIndex(lines, line => !line.StartsWith('#') && line.Contains(right));
        lines[index] = lines[index].Replace(right, wrong);
        File.WriteAllLines(path, lines);
        return new Place(file, index + 1);
    }
}
