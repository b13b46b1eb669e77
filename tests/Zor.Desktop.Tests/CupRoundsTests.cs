using Zor.World;

namespace Zor.Desktop.Tests;

public sealed class CupRoundsTests
{
    /// <summary>A first round, a semi-final of two legs and a final, of which some legs are played.</summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(1, 1, 2)]
    [InlineData(2, 1, 2)]
    [InlineData(3, 2, 1)]
    [InlineData(4, 2, 1)]
    public void ThePageBeginsWithTheRoundThatTheCupHasReached(int played, int reached, int legs)
    {
        var cup = new Cup
        {
            NumRounds = 3,
            LegsForRound = { [1] = 2 },
            InCup = played == 4 ? [7] : [7, 8],
        };
        for (int turn = 0; turn < 4; turn++)
            cup.Turn.Add(new Turn { Fixture = [new Fixture { isPlayed = turn < played }] });
        Assert.Equal((reached, legs), (CupRounds.Reached(cup), CupRounds.TurnsOf(cup, reached).Count));
        Assert.Equal(played == 4 ? 7 : 0, CupRounds.WinnerOf(cup, 2));
        Assert.Equal(0, CupRounds.WinnerOf(cup, 1));
    }
}
