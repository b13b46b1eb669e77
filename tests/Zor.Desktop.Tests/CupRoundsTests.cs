using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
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
        Assert.Equal(played == 4 ? 7 : 0, CupRounds.WinnerOf(cup));
    }

    /// <summary>The round that the road to the final begins with, by the number of ties in each round.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, 8, 4, 2, 1)]
    [InlineData(2, 32, 16, 8, 4, 2, 1)]
    [InlineData(1, 2, 4, 2, 1)]
    [InlineData(1, 4, 4, 2, 1)]
    public void TheRoadToTheFinalBeginsWhereNobodyJoinsAnyMore(int start, params int[] ties)
    {
        var cup = new Cup { NumRounds = (byte)ties.Length };
        foreach (int count in ties)
            cup.Turn.Add(new Turn { Fixture = [.. Enumerable.Range(0, count).Select(_ => new Fixture())] });
        Assert.Equal(start, CupRounds.StartOfRoad(cup));
    }

    /// <summary>The matches of a semi-final of two legs exist from the beginning, but have no date yet.</summary>
    [Fact]
    public void ATieThatIsStillToBeDrawnNamesNoDays() =>
        Assert.Equal("", KnockoutRounds.ViewOf([new Fixture(), new Fixture()], GameMode.Club, []).Legs);

    /// <summary>The cup with the number 0 exists, too. It isn't shown before the user asks for it.</summary>
    [AvaloniaFact]
    public void ThePagesBeginWithTheUsersLeagueAndTheCupOfHisCountry()
    {
        var folder = Directory.CreateTempSubdirectory("pitchvane");
        DataFolder.Open(folder.FullName);
        var game = Game.instance = new Game { managedClub = [new ManagedClub { ClubID = 1, AssociationID = 5 }] };
        game.g_ClubData[1] = new Club { ID = 1 };
        foreach (var (id, country, name) in new (short, short, string)[] { (0, 4, "Far Cup"), (7, 5, "Own Cup") })
        {
            game.g_LeagueData[id + 1] = new LeagueData
            {
                Id = (short)(id + 1),
                AssociationID = country,
                Name = name + " League",
            };
            game.g_season.Leagues.Add(new ChosenLeague { LeagueDataID = (short)(id + 1), ClubID = [(short)(country - 4)] });
            game.g_CupData[id] = new CupData { CupDataID = id, Name = name };
            game.g_season.Cups.Add(
                new Cup
                {
                    CupDataID = id,
                    AssocID = country,
                    Turn = { new Turn() },
                }
            );
        }
        var hub = new UI(new ScreenRegistry(typeof(CupHistoryPage), typeof(LeaguePage)));
        try
        {
            using var window = new TestWindow();
            window.Stage.Page.Show(hub.Frame);
            hub.ChangeScreen(Constants.DOMESTICCUP_HISTORY_SCREEN);
            window.Settle();
            Assert.Equal("Own Cup", Shown());
            hub.ChangeScreen(Constants.DOMESTICCUP_HISTORY_SCREEN, game.g_season.Cups[0]);
            window.Settle();
            Assert.Equal("Far Cup", Shown());
            hub.ChangeScreen(Constants.LEAGUE_HISTORY_SCREEN);
            window.Settle();
            Assert.Equal("Own Cup League", Shown());
        }
        finally
        {
            UI.Close();
            Game.instance = null;
            folder.Delete(true);
        }

        string? Shown() =>
            hub
                .Frame.GetVisualDescendants()
                .OfType<TextBlock>()
                .Select(text => text.Text)
                .FirstOrDefault(text => text?.Contains(" Cup") == true);
    }

    [Screen(Constants.LEAGUE_HISTORY_SCREEN)]
    private sealed class LeaguePage : LeagueGamePage
    {
        protected override Control Draw(ChosenLeague league, bool compact) => new TextBlock { Text = league.LeagueData.Name };
    }
}
