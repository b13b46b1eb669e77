using ME;

namespace Zor.Tools.Tests;

public sealed class MatchVerbTests
{
    [Fact]
    public void AMatchThatBreaksOffTakesNoOtherWithIt()
    {
        var batch = new MatchBatch(
            seed => seed == 13 ? throw new InvalidOperationException("Nobody has the ball.") : new MatchReport { seed = seed, states = 1 },
            seed => $"match --seed {seed}"
        );
        var reports = batch.Play(11, 5);
        Assert.Equal([11, 12, 13, 14, 15], reports.Select(report => report.seed));
        Assert.StartsWith("seed 13 broke off: Nobody has the ball. Repeat it with: match --seed 13", Assert.Single(reports[2].findings));
        Assert.All(reports.Where(report => report.seed != 13), report => Assert.Empty(report.findings));
    }

    [Theory]
    [InlineData("match --home-formation 99", "The home side's formation 99 is unknown.")]
    [InlineData("match --clips nowhere.json", "There is no clip table nowhere.json.")]
    [InlineData("match --away-set speed=3", "speed=3 is no instruction: backline=3, width=1 or counterattack=true would be.")]
    public void AMatchThatCannotStartIsRefusedInOneLine(string line, string fault)
    {
        var (code, output, errors) = Command.Run(line);
        Assert.Equal(ExitCodes.WrongUse, code);
        Assert.Empty(output);
        Assert.Equal([fault], errors);
    }
}
