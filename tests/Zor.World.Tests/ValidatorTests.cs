namespace Zor.World.Tests;

/// <summary>A sound career has no findings, and each broken reference has one.</summary>
[Collection(ProcessWide.Name)]
public sealed class ValidatorTests : IDisposable
{
    private readonly PlainWorld world = new();
    private readonly ValidateGameState check = new();
    private readonly Club first;
    private readonly Club second;

    public ValidatorTests()
    {
        first = world.ClubWithSquad(1, 20);
        second = world.ClubWithSquad(2, 20);
        world.ClubWithSquad(3, 20);
        AddMatch(1, 2, 15);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void ASoundCareerHasNoFindings()
    {
        AddMatch(1, 3, 20, CompetitionType.Friendly);
        Assert.Empty(Validate());
        Assert.Equal(ValidateGameState.State.Ok, check.GameState);
    }

    [Fact]
    public void BrokenSquadsAreFound()
    {
        int lost = first.squad.players[0],
            stray = second.squad.players[0];
        first.squad.players.Remove(lost);
        first.squad.players.AddRange([stray, 99_999]);
        var player = Game.playerData(lost);
        Assert.Equal(
            [
                $"Player {player.Name}({lost}) not in squad for Club 1(1)",
                $"Player {Game.playerData(stray).Name}({stray}) club Club 2(2) does not match his squad Club 1(1)",
                "Non-existent player 99999 at club Club 1(1)",
            ],
            Validate()
        );
        Assert.Equal(ValidateGameState.State.NotOk, check.GameState);
    }

    [Fact]
    public void LoansThatLeadNowhereAreFound()
    {
        var player = Game.playerData(first.squad.players[0]);
        player.LoanParentClubId = 2;
        var loans = world.Game.transfersControllerInstance.LoanManager.ReturnManager.ReturnDates;
        loans.Add(
            new LoanReturn
            {
                PlayerId = player.Id,
                ClubBidFromId = 3,
                ClubBidToId = 2,
            }
        );
        loans.Add(
            new LoanReturn
            {
                PlayerId = player.Id,
                ClubBidFromId = 1,
                ClubBidToId = 2,
            }
        );
        string name = $"{player.Name}({player.Id})";
        Assert.Equal([$"Player loan return invalid {name}", $"Player in loan returns twice {name}"], Validate());
    }

    [Fact]
    public void ADoubleBookedClubIsFound()
    {
        AddMatch(3, 1, 20);
        var day = PlainWorld.Start.AddDays(10);
        Assert.Equal(
            $"Fixture Clash - Club 1 has duplicate fixtures on {day}, Club 1 v Club 2, {League}, Club 3 v Club 1, {League}, ",
            Assert.Single(Validate())
        );
    }

    [Fact]
    public void AMatchThatNobodyPlayedIsFound()
    {
        world.Game.CurrentDate = PlainWorld.Start.AddDays(11);
        Assert.StartsWith($"Unplayed {League} fixture, on ", Assert.Single(Validate()), StringComparison.Ordinal);
    }

    private static string League => Helpers.GetCompetitionName((int)CompetitionType.League, 1);

    private List<string> Validate()
    {
        check.Reset();
        check.ValidatePlayersAndClubs();
        check.ValidateFixtures();
        return check.Findings;
    }

    private void AddMatch(short home, short away, int hour, CompetitionType type = CompetitionType.League) =>
        world.Game.g_season.Schedule.schedule.Insert(
            world.Game.g_season.Schedule.schedule.Count(),
            new FixtureSet
            {
                Date = PlainWorld.Start.AddDays(10).AddHours(hour),
                Fixtures =
                [
                    new Fixture
                    {
                        TeamIDs = [home, away],
                        competitiontype = (int)type,
                        CompetitionID = 1,
                        countryid = 1,
                        Time = PlainWorld.Start.AddDays(10).AddHours(hour),
                    },
                ],
            }
        );
}
