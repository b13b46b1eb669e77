namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public class MemoryTests
{
    [Theory]
    [InlineData(0, 0, "0B")]
    [InlineData(1023, 0, "1023B")]
    [InlineData(1024, 0, "1024B")]
    [InlineData(1536, 0, "2Kb")]
    [InlineData(2560, 0, "2Kb")]
    [InlineData(1048576, 0, "1024Kb")]
    [InlineData(1572864, 0, "2Mb")]
    [InlineData(3221225472, 0, "3072Mb")]
    [InlineData(1649267441664, 0, "2Tb")]
    [InlineData(1536, 1, "1.5Kb")]
    [InlineData(-5000000, 0, "-5000000B")]
    public void SizesAreWrittenInTheirUnit(long bytes, int decimals, string expected) =>
        Assert.Equal(expected, MemoryValueConversion.ToPrettySize(bytes, decimals));

    [Fact]
    public void TheEleventhOverlayLineStartsAnew()
    {
        var overlay = InGameErrorDisp.Instance();
        for (int i = 1; i <= 10; i++)
            overlay.AppendText($"{i}");
        Assert.Equal("\n1\n2\n3\n4\n5\n6\n7\n8\n9\n10", overlay.Text);
        overlay.AppendText("11");
        Assert.Equal("\n11", overlay.Text);
    }
}
