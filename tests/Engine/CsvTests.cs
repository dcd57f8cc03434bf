using System.Text;

namespace Fenggu.Engine.Tests;

public sealed class CsvTests
{
    [Fact]
    public void Quoted_cells_and_cells_of_two_lines_are_read_with_their_line()
    {
        var csv = Of("\uFEFF# a \"comment\nname,pos\r\n\n甲, \"54 59\"\n乙,\"上\n下, \"\"引\"\"\"\n# more\n丙\n");
        Assert.Empty(csv.Faults);
        Assert.Equal([(4, "54 59"), (5, "上\n下, \"引\""), (8, "")], csv.Records.Select(record => (record.Line, record["pos"])));
    }

    [Theory]
    [InlineData("a,b\n1,2\n3,\"4\n5,6\n", 3, "quote")]
    [InlineData("a,b\n1,2\"2\"\n", 2, "quote")]
    [InlineData("#\na,b,a\n", 2, "twice")]
    [InlineData("a,b\n1,2,3", 2, "3 cells")]
    public void A_fault_is_reported_with_its_line(string text, int line, string word)
    {
        var fault = Assert.Single(Of(text).Faults);
        Assert.Equal(line, fault.Line);
        Assert.Contains(word, fault.Text);
    }

    [Fact]
    public void Another_encoding_is_a_fault() =>
        Assert.Equal((2, "is not UTF-8"), Assert.Single(new Csv([.. "name\n"u8, 0xC2, 0xE5, 0xD1, 0xF4, .. "\n"u8]).Faults));

    static Csv Of(string text) => new(Encoding.UTF8.GetBytes(text));
}
