namespace Zor.Tools.Tests;

public sealed class CommandLineTests
{
    [Theory]
    [InlineData("")]
    [InlineData("nonsense")]
    [InlineData("--count 5")]
    [InlineData("rng --seed x")]
    [InlineData("rng --seed")]
    [InlineData("rng --sead 1")]
    [InlineData("rng --seed 99999999999")]
    [InlineData("rng --count -1")]
    [InlineData("rng --min 1")]
    [InlineData("rng 5")]
    public void WrongUseIsToldInOneLineWithTheUsage(string line)
    {
        var (code, output, errors) = Command.Run(line);
        Assert.Equal(ExitCodes.WrongUse, code);
        Assert.Empty(output);
        Assert.Contains("USAGE:", errors);
        Assert.DoesNotContain(errors, error => error.StartsWith("at ", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("rng --seed 1 --count 5", new[] { 16807, 282475249, 1622650073, 984943658, 1144108930 })]
    [InlineData("rng --count 3", new[] { 0, 1, 16807 })]
    [InlineData("rng --count 0", new int[0])]
    [InlineData("rng --seed 1 --count 4 --min -3 --max -3", new[] { -3, -3, -3, -3 })]
    public void DrawsArePrintedOneALine(string line, int[] expected)
    {
        var (code, output, errors) = Command.Run(line);
        Assert.Equal(expected, output.Select(int.Parse));
        Assert.Empty(errors);
        Assert.Equal(ExitCodes.Success, code);
    }

    [Fact]
    public void TheTenThousandthDrawIsThePublishedOne() => Assert.Equal("1043618065", Command.Run("rng --seed 1 --count 10000").Output[^1]);

    [Fact]
    public void AFolderThatCannotBeWrittenIsNamedInOneLine()
    {
        string file = Path.GetTempFileName();
        try
        {
            var (code, _, errors) = Command.Run($"rng --data {file}/in");
            Assert.Equal(ExitCodes.MachineLacks, code);
            Assert.StartsWith($"The game cannot write its files to {file}/in: ", Assert.Single(errors));
        }
        finally
        {
            File.Delete(file);
        }
    }

    [Fact]
    public void AFolderThatIsGoneAtTheEndDoesNotCostTheResult()
    {
        var console = Console.Out;
        using var output = new Tidier();
        Console.SetOut(output);
        try
        {
            Assert.Equal(ExitCodes.Success, Program.Main(["rng", "--count", "1"]));
        }
        finally
        {
            Console.SetOut(console);
        }
        Assert.False(Directory.Exists(DataFolder.Root));
    }

    /// <summary>Deletes the folder of the run as soon as the run prints something.</summary>
    private sealed class Tidier : StringWriter
    {
        public override void Write(string? value) => Directory.Delete(DataFolder.Root, recursive: true);
    }
}
