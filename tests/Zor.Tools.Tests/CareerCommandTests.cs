namespace Zor.Tools.Tests;

/// <summary>Careers started from the command line.</summary>
public sealed class CareerCommandTests
{
    [Theory]
    [InlineData("--country XYZ", "There is no country XYZ.")]
    [InlineData("--club 31999", "There is no club 31999.")]
    [InlineData("--country BRA --club 1377", "Club 1377 does not play in a league of BRA.")]
    [InlineData("--to 2024-02-30", "2024-02-30 is no date like 2023-12-31.")]
    [InlineData("--to 2023-07-07", "A career in ENG begins on 2023-07-08, after 2023-07-07.")]
    [InlineData("--json /no/such/folder/a.json", "/no/such/folder/a.json cannot be written: ")]
    public void WhatCannotBeRunIsToldInOneLine(string options, string reason)
    {
        foreach (string verb in new[] { "sim", "validate" })
        {
            var (code, output, errors) = Command.Run($"{verb} {options}");
            Assert.Equal(ExitCodes.WrongUse, code);
            Assert.Empty(output);
            Assert.StartsWith(reason, Assert.Single(errors), StringComparison.Ordinal);
        }
    }

    [Fact]
    public void ASoundCareerEndsWellAndWritesItsResults()
    {
        string file = Path.GetTempFileName();
        try
        {
            var (code, output, _) = Command.Run($"validate --to 2023-08-21 --json {file}");
            Assert.Equal((ExitCodes.Success, "no findings"), (code, output[^1]));
            using var written = System.Text.Json.JsonDocument.Parse(File.ReadAllText(file));
            Assert.Equal("2023-07-07 14:00:00", written.RootElement.GetProperty("from").GetString());
            Assert.True(written.RootElement.GetProperty("fixtures").GetArrayLength() > 12_000);
        }
        finally
        {
            File.Delete(file);
        }
    }

    /// <summary>Languages have other words, another order of names, longer texts and may read from right to left.</summary>
    [Fact]
    public void ACareerIsTheSameInEveryLanguage()
    {
        const string Run = "sim --to 2023-08-07";
        string english = Fingerprint(Command.Run(Run).Output);
        Assert.All(
            ["arabic", "japanese"],
            language => Assert.Equal(english, Fingerprint(Command.Run($"{Run} --language {language}").Output))
        );
    }

    [Fact]
    public void ASavedCareerGoesOnWithTheNextCommand()
    {
        string folder = Directory.CreateTempSubdirectory("zor24-kept-").FullName;
        try
        {
            var (code, whole, _) = Command.Run($"sim --save-at 2023-08-14 --to 2023-08-28 --data {folder}");
            Assert.Equal(ExitCodes.Success, code);
            var (_, continued, _) = Command.Run($"sim --load --to 2023-08-28 --data {folder}");
            Assert.Equal(Fingerprint(whole), Fingerprint(continued));
            Assert.Equal(
                "The career has got further already.",
                Assert.Single(Command.Run($"sim --load --to 2023-08-14 --data {folder}").Errors)
            );
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void FindingsEndWithTheirOwnCode() =>
        Assert.Equal(
            (ExitCodes.Findings, ExitCodes.Success),
            (SeasonPaper.PrintFindings([new Zor.World.RunFinding(DateTime.UnixEpoch, "a broken link")]), SeasonPaper.PrintFindings([]))
        );

    private static string Fingerprint(string[] output) => output[^1][output[^1].IndexOf("fingerprint", StringComparison.Ordinal)..];
}
