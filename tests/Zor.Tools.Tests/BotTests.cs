namespace Zor.Tools.Tests;

/// <summary>Careers that the bot plays by pointer and keyboard.</summary>
public sealed class BotTests
{
    /// <summary>Neither the machine's pace nor curiosity may decide how a career goes, a watched match with a change of the side included.</summary>
    [Fact]
    public void WhoLooksAtEverythingHasTheSameCareer()
    {
        string[] plain = Play(""),
            curious = Play("--looks");

        Assert.Contains(plain, line => line.StartsWith("2 matches", StringComparison.Ordinal));
        Assert.Equal(LastDay(plain), LastDay(curious));
    }

    private static string LastDay(string[] report) => Assert.Single(report, line => line.Contains("fingerprint", StringComparison.Ordinal));

    private static string[] Play(string options)
    {
        string folder = Directory.CreateTempSubdirectory("zor24-bot-").FullName;
        try
        {
            Command.Run($"bot --to 2023-07-13 --headless --no-gl --size 1280x720 --stall 60000 --out {folder} {options}");
            return File.ReadAllLines(Path.Combine(folder, "report.txt"));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
