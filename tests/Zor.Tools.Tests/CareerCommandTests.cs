namespace Zor.Tools.Tests;

/// <summary>Careers from the command line.</summary>
public sealed class CareerCommandTests
{
    [Theory]
    [InlineData("--country XYZ", "There is no country XYZ.")]
    [InlineData("--club 31999", "There is no club 31999.")]
    [InlineData("--country BRA --club 1377", "Club 1377 does not play in a league of BRA.")]
    [InlineData("--to 2024-02-30", "Invalid date pal")]
    [InlineData("--to 2023-07-07", "Invalid date pal")]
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

    [Fact]
    public void FindingsEndWithTheirOwnCode() =>
        Assert.Equal((ExitCodes.Findings, ExitCodes.Success), (SeasonPaper.PrintFindings([new Zor.World.RunFinding(DateTime.UnixEpoch, "a broken link")]), SeasonPaper.PrintFindings([])));
}
