namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class TeamTests : IDisposable
{
    private static readonly PlayerPosition[] Places =
    [
        PlayerPosition.GK,
        PlayerPosition.DR,
        PlayerPosition.DC,
        PlayerPosition.DC,
        PlayerPosition.DL,
        PlayerPosition.MR,
        PlayerPosition.MC,
        PlayerPosition.MC,
        PlayerPosition.ML,
        PlayerPosition.FC,
        PlayerPosition.FC,
    ];

    private readonly PlainWorld world = new();
    private readonly Club club;

    /// <summary>The first team has ids from 11 and ratings from 80, the second has 31 and 70, the third 51 and 60.</summary>
    public TeamTests()
    {
        club = world.Club(1);
        for (int side = 0; side < 3; side++)
            foreach (var (place, position) in Places.Index())
            {
                world.Player(position, rating: (byte)(80 - 10 * side + place / 2), id: 11 + 20 * side + place, club: 1);
                club.squad.AddPlayer(11 + 20 * side + place, eSquadAction.Ignore);
            }
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void TheBestPlayWhereTheyLikeAndTheBenchHasAKeeper()
    {
        int seed = world.Game.Random.GetSeed();
        var team = new Team(1);
        Assert.Equal(Enumerable.Range(11, 11).Order(), team.lineup.Take(11).Order());
        Assert.Equal(Places.Select(place => (int)place), team.teamPlayers.Select(player => player.Position));
        Assert.Equal((int)PlayerPosition.GK, Game.playerData(team.lineup[11]).Position);
        Assert.Equal(18, team.lineup.Distinct().Count());
        Assert.Equal(team.lineup.Select(id => Game.playerData(id).CacheRating), team.plyrating);
        Assert.Equal(seed, world.Game.Random.GetSeed());
    }

    [Theory]
    [InlineData(Team.PickNormal, 3, 5)]
    [InlineData(Team.PickRest, 5, 3)]
    public void AFewOfTheBestRestByTheChanceOfTheDay(int strength, int budget, int oneIn)
    {
        var chance = new RNG(PlainWorld.Start.DayOfYear);
        var rested = club
            .squad.playerData.AsEnumerable()
            .Reverse()
            .Where(player => !player.IsGoalKeeper)
            .OrderByDescending(player => player.CacheRating)
            .ThenByDescending(player => player.DateOfBirth.Year)
            .Where(_ => budget > 0 && chance.GetRand() % oneIn == 0 && budget-- > 0)
            .Select(player => player.Id)
            .ToList();
        var team = new Team { teamID = 1 };
        team.PickClubTeam(0, strength);
        Assert.Equal(0, budget);
        Assert.Empty(team.lineup.Intersect(rested));
        Assert.Equal(Places.Select(place => (int)place), team.lineup.Take(11).Select(id => Game.playerData(id).Position));
    }

    /// <summary>The only goalkeeper plays, however young he is, and no outfield player takes his place.</summary>
    [Fact]
    public void ABoyKeepsGoalWhereNoManCan()
    {
        var keepers = club.squad.playerData.FindAll(player => player.IsGoalKeeper);
        var boy = keepers[0];
        (boy.DateOfBirth, boy.CacheRating) = (PlainWorld.Start.AddYears(-17).AddDays(-100), 65);
        foreach (var man in keepers.Skip(1))
            club.squad.RemovePlayer(man.Id, eSquadAction.Ignore);
        var team = new Team { teamID = 1 };
        team.PickClubTeam(0, Team.PickNormal, (int)CompetitionType.League, 1, false, false);
        Assert.Equal(boy.Id, team.lineup[0]);
    }

    /// <summary>Both are better than one of the four defenders, but only one of them where he plays.</summary>
    [Fact]
    public void ANewcomerWouldOnlyStartInAPlaceThatHeCanTake()
    {
        Assert.False(Team.WouldStart(world.Player(PlayerPosition.DL, rating: 81, id: 90), club));
        Assert.True(Team.WouldStart(world.Player(PlayerPosition.DR, rating: 81, id: 91), club));
    }

    /// <summary>Without centre-backs a full-back from the bench plays there, before any player of another line.</summary>
    [Fact]
    public void NobodyLeavesHisLineWhileSomebodyForItSitsOnTheBench()
    {
        foreach (int id in new[] { 13, 14, 33, 34, 53, 54 })
            club.squad.RemovePlayer(id, eSquadAction.Ignore);
        var team = new Team(1);
        Assert.All(team.lineup[1..5], id => Assert.NotEqual(0, Game.playerData(id).Position & (int)PlayerPosition.Def));
        Assert.Equal(18, team.lineup.Distinct().Count());
    }

    [Fact]
    public void ACupMatchRestsTheBestKeeperAndASideOfReservesNearlyEverybody()
    {
        var team = new Team { teamID = 1 };
        team.PickClubTeam(0, Team.PickStrongest, (int)CompetitionType.Cup, 1, false, false);
        Assert.Equal([31, 51], [team.lineup[0], team.lineup[11]]);
        Assert.Empty(Enumerable.Range(12, 10).Except(team.lineup));

        team.PickClubTeam(0, Team.PickRestAll);
        Assert.Equal(31, team.lineup[0]);
        Assert.Empty(Enumerable.Range(12, 10).Intersect(team.lineup.Take(11)));
        Assert.DoesNotContain(0, team.lineup);
    }

    /// <summary>With too few players, places that nobody can play stay empty, and the others play out of position.</summary>
    [Fact]
    public void AShortSquadLeavesPlacesEmpty()
    {
        var team = new Team { teamID = 1 };
        team.PickTeamFromPlayerList([11, 12, 13, 51, 52, 53, 60, 61], 0, Team.PickStrongest, false, []);
        Assert.Equal(8, team.lineup.Count(id => id != 0));
        Assert.Equal(11, team.lineup[0]);
        Assert.Equal([12, 13, 53], team.lineup[1..4]);
        team.PickTeamFromPlayerList([]);
        Assert.Empty(team.lineup);
    }

    [Theory]
    [InlineData(15, 19, Tactics.MentalityVeryAtt, Tactics.PressingAllOver)]
    [InlineData(14, 0, Tactics.MentalityAtt, Tactics.PressingAllOver)]
    [InlineData(-9, 0, Tactics.MentalityNormal, Tactics.PressingAllOver)]
    [InlineData(-10, 0, Tactics.MentalityDef, Tactics.PressingOwnHalf)]
    [InlineData(-15, 2, Tactics.MentalityVeryDef, Tactics.PressingOwnArea)]
    public void TheDifferenceToTheOpponentDecidesHowASidePlays(int difference, int formation, byte mentality, byte pressing)
    {
        FormationData.Formations = [.. Enumerable.Repeat(FormationData.Formations[0], 20)];
        var team = world.Game.g_tm[0];
        Team.LoadTeam(team, 0, 1, true, Team.PickStrongest, Team.AimWin, (int)CompetitionType.League, 1, difference);
        Assert.Equal((formation, mentality, pressing), (team.formationid, team.mentality, team.pressingid));
        Assert.Equal(difference <= -15, team.passingstyleid == Tactics.PassingStyleLongBall);
    }
}
