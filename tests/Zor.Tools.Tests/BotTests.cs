namespace Zor.Tools.Tests;

/// <summary>Careers that the bot plays by pointer and keyboard.</summary>
public sealed class BotTests
{
    /// <summary>
    /// The speed of the machine and the pages that the bot looks at must not change the career. The days tested have a watched match with a
    /// change of the side, the turn of a month, the academy's first boys and the user's first deals. It takes minutes, so the build server
    /// runs it beside other checks.
    /// </summary>
    [Fact(Explicit = true)]
    public void WhoLooksAtEverythingHasTheSameCareer()
    {
        string folder = Directory.CreateTempSubdirectory("zor24-bot-").FullName,
            plain = Path.Combine(folder, "plain"),
            curious = Path.Combine(folder, "curious");
        try
        {
            Command.Run($"sim --save-at 2023-07-30 --to 2023-07-30 --data {plain}");
            Directory.CreateDirectory(curious);
            foreach (string file in Directory.GetFiles(plain))
                File.Copy(file, Path.Combine(curious, Path.GetFileName(file)));
            // Each career takes a minute, so they run side by side.
            string bots = Path.Combine(folder, "bots.txt");
            File.WriteAllLines(bots, [Bot(plain), Bot(curious) + " --looks"]);
            Command.Run($"batch {bots} --processes 2");

            string[] report = Report(plain);
            Assert.Contains(report, line => line.StartsWith("1 matches", StringComparison.Ordinal));
            Assert.Equal(LastDay(report), LastDay(Report(curious)));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static string Bot(string folder) =>
        $"bot --load --to 2023-08-02 --headless --no-gl --stall 60000 --data {folder} --out {folder}";

    private static string[] Report(string folder) => File.ReadAllLines(Path.Combine(folder, "report.txt"));

    private static string LastDay(string[] report) => Assert.Single(report, line => line.Contains("fingerprint", StringComparison.Ordinal));
}
