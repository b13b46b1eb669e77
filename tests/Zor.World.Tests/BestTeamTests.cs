namespace Zor.World.Tests;

/// <summary>The choice of the eleven best players of a period.</summary>
[Collection(ProcessWide.Name)]
public sealed class BestTeamTests : IDisposable
{
    private const int Games = 3;

    /// <summary>One player for each place, the best first.</summary>
    private static readonly PlayerPosition[] Places =
    [
        PlayerPosition.FC,
        PlayerPosition.FC,
        PlayerPosition.MC,
        PlayerPosition.MC,
        PlayerPosition.MR,
        PlayerPosition.ML,
        PlayerPosition.DC,
        PlayerPosition.DC,
        PlayerPosition.DR,
        PlayerPosition.DL,
        PlayerPosition.GK,
    ];

    private readonly PlainWorld world = new();
    private readonly List<PlayerData> pool = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void TheBestOfEachPlaceIsChosen()
    {
        Fill();
        var second = Add(PlayerPosition.FC, 10);
        var keeper = Add(PlayerPosition.GK, 9);
        var team = Choose();
        Assert.Equal(pool[..11].Select(player => player.Id).Order(), Chosen(team).Order());
        Assert.Equal(pool[..3].Select(player => player.Id), team.bestPlayers.PlayerIdList);
        // The second keeper stays in the list behind the first, though only one can play.
        Assert.Equal([pool[10].Id, keeper.Id], team.bestGoalkeepers.PlayerIdList);
        Assert.DoesNotContain(second.Id, Chosen(team));
    }

    [Theory]
    [InlineData("four of his club are chosen already")]
    [InlineData("he stops next year")]
    [InlineData("he played too little")]
    public void SomeBetterPlayersArePassedOver(string why)
    {
        Fill();
        var better =
            why == "he stops next year"
                ? Add(PlayerPosition.DL, 100, age: 44)
                : Add(PlayerPosition.DL, 45, games: why == "he played too little" ? Games - 1 : Games);
        if (why.StartsWith("four", StringComparison.Ordinal))
            foreach (var player in pool[..4].Append(better))
                player.ClubId = 99;
        var team = Choose();
        Assert.True(team.IsComplete);
        Assert.DoesNotContain(better.Id, Chosen(team));
    }

    [Fact]
    public void WhoFindsHisPlaceTakenPlaysWhereElseHeCan()
    {
        Fill();
        pool.RemoveAt(4);
        Add(PlayerPosition.DR, 100);
        var moved = Add(PlayerPosition.DR, 95);
        Assert.Null(Choose().BestTeamDict);
        moved.Position = (int)(PlayerPosition.DR | PlayerPosition.MR);
        Assert.Equal(moved.Id, Assert.Single(Choose().BestTeamDict![Constants.MidfieldRightMask]).playerId);
    }

    [Fact]
    public void NobodyIsChosenWhereNobodyHasPlayed() => Assert.Equal(0, Choose().BestTeamDict!.Count);

    [Fact]
    public void ForThePrizesOfASeasonAllClubsOfTheLeagueCountAndNoOthers()
    {
        const int league = 1;
        Fill();
        pool[0].CareerStats.SeasonStats.AllStats[0][StatType.Goal] = 9;
        var mover = Add(PlayerPosition.DL, 100, games: 0);
        foreach (var (club, where) in new[] { ((short)70, league + 1), ((short)71, league), ((short)72, league) })
        {
            var competition = new CompetitionStatsInfo { Type = CompetitionType.League, Id = where };
            for (int i = 0; i < Games - 1; i++)
                mover.CareerStats.AddToStats(100, 90, club, competition, isSub: false);
            mover.CareerStats.SeasonStats.FindContainer(club, competition)[StatType.Goal] = 5;
        }
        var team = new BestTeam();
        team.Create(whichStats.eLeagueSeason, pool, Games, league);
        Assert.Contains(mover.Id, Chosen(team));
        Assert.Same(mover, new SeasonLeaders().Find(new ChosenLeague { LeagueDataID = league }, StatType.Goal));
        Assert.Equal((10, 72), Record());
        // Back at the club before, he first plays in a cup.
        foreach (var type in new[] { CompetitionType.Cup, CompetitionType.League })
            mover.CareerStats.IncStat(71, new CompetitionStatsInfo { Type = type, Id = league }, StatType.Goal);
        Assert.Equal((11, 71), Record());

        (int Goals, short Club) Record() =>
            mover.CareerStats.CurrentLeagueStats(league) is { } stats ? (stats[StatType.Goal], stats.ClubId) : default;
    }

    private static List<int> Chosen(BestTeam team) =>
        [.. team.BestTeamDict!.List.Values.SelectMany(players => players).Select(player => player.playerId)];

    private BestTeam Choose()
    {
        var team = new BestTeam();
        team.Create(whichStats.eLeagueMonth, pool, Games, 0);
        return team;
    }

    private void Fill()
    {
        foreach (var (place, position) in Places.Index())
            Add(position, 90 - place);
    }

    private PlayerData Add(PlayerPosition position, int performance, int age = 25, int games = Games)
    {
        int id = pool.Count + 1000;
        while (world.Game.g_PlayerData.ContainsKey(id))
            id++;
        var player = world.Player(position, age, id: id, club: (short)id);
        for (int i = 0; i < games; i++)
            player.CareerStats.AddToStats(
                performance,
                90,
                player.ClubId,
                new CompetitionStatsInfo { Type = CompetitionType.League, Id = 1 },
                isSub: false
            );
        pool.Add(player);
        return player;
    }
}
