namespace Zor.Tools.Tests;

/// <summary>Careers that the bot plays by pointer and keyboard.</summary>
public sealed class BotTests
{
    /// <summary>
    /// Neither the machine's pace nor curiosity may decide how a career goes. These days have a watched match with a change of
    /// the side, the turn of a month, the academy's first boys and the user's first deals.
    /// </summary>
    [Fact]
    public void WhoLooksAtEverythingHasTheSameCareer()
    {
        string[] plain = Play(""),
            curious = Play("--looks");

        Assert.Contains(plain, line => line.StartsWith("1 matches", StringComparison.Ordinal));
        Assert.Equal(LastDay(plain), LastDay(curious));
    }

    private static string LastDay(string[] report) => Assert.Single(report, line => line.Contains("fingerprint", StringComparison.Ordinal));

    private static string[] Play(string options)
    {
        string folder = Directory.CreateTempSubdirectory("zor24-bot-").FullName;
        try
        {
            Command.Run($"sim --save-at 2023-07-30 --to 2023-07-30 --data {folder}");
            Command.Run($"bot --load --to 2023-08-02 --headless --no-gl --stall 60000 --data {folder} --out {folder} {options}");
            return File.ReadAllLines(Path.Combine(folder, "report.txt"));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
