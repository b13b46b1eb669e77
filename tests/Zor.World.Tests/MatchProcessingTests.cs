namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class MatchProcessingTests : IDisposable
{
    private const int Offender = 5;

    private readonly PlainWorld world = new();
    private readonly OrderedDictionary<int, int> bans;

    public MatchProcessingTests()
    {
        world.ClubWithSquad(1, 25, rating: 72);
        world.ClubWithSquad(2, 25, rating: 70);
        world.Game.g_season.SeasonID = "2023/2024";
        bans = world.Game.g_association[1].MatchBan;
        Assert.Contains(Offender, Game.clubData(1)!.squad.players);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(CompetitionType.League, 0, 3)]
    [InlineData(CompetitionType.League, 2, 1)]
    [InlineData(CompetitionType.Friendly, 0, 0)]
    [InlineData(CompetitionType.PreSeasonComp, 0, 0)]
    public void ARedCardBansForAsManyMatchesAsItDeserves(CompetitionType type, int yellows, int matches)
    {
        var match = Played(type);
        for (int i = 0; i < yellows; i++)
            match.addYellow(Offender, 10 + i);
        match.addRed(Offender, 40);
        match.PostMatch(match.Time);
        match.PostMatch(match.Time);
        Assert.Equal(matches, bans.GetValueOrDefault(Offender));
        Played(CompetitionType.Friendly).PostMatch(match.Time);
        Assert.Equal(matches, bans.GetValueOrDefault(Offender));
        Played(CompetitionType.League).PostMatch(match.Time);
        Assert.Equal(Math.Max(matches - 1, 0), bans.GetValueOrDefault(Offender));
    }

    [Theory]
    [InlineData(CompetitionType.League)]
    [InlineData(CompetitionType.PreSeasonComp)]
    public void TheLetterAboutARedCardSpeaksOnlyOfABanThatIsOne(CompetitionType type)
    {
        world.ManageClub(1);
        var match = Played(type);
        match.addRed(Offender, 40);
        match.PostMatch(match.Time);
        var letter = Assert.Single(world.Game.CurrentManagedClub.messages, message => message.Player.PlayerId == Offender);
        Assert.Equal(bans.GetValueOrDefault(Offender), letter.Player.MessageBan?.BanLength ?? 0);
        Assert.Equal(bans.ContainsKey(Offender), letter.title.Contains("banned for", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(179, true)]
    [InlineData(180, false)]
    public void OldMatchesAreNoNews(int minutesAgo, bool isNews)
    {
        world.ManageClub(1);
        var match = Played(CompetitionType.League);
        match.addRed(Offender, 40);
        match.addInjury(Offender + 2, 50, 61, 100);
        world.Game.CurrentDate = match.Time.AddMinutes(minutesAgo);
        match.PostMatch(match.Time);
        Assert.Equal(
            isNews ? 3 : 0,
            world.Game.CurrentManagedClub.messages.Count(message => message.Player.PlayerId is Offender or Offender + 2)
        );
        Assert.True(Game.playerData(Offender + 2).IsInjured);
        Assert.Equal(match.Time, world.Game.CurrentManagedClub.LatestFixturePlayedDate);
    }

    /// <summary>The club zone shortens injuries before the match is processed, so nothing more is taken off here.</summary>
    [Fact]
    public void AnInjuryTakesAsLongAsTheMatchSays()
    {
        world.ManageClub(1);
        Facilities.Open(1);
        world.Game.CurrentFacilities.FacilityLevels[Facility.ClubZone] = 10;
        var match = Played(CompetitionType.League);
        match.addInjury(Offender, 50, 40, 100);
        match.PostMatch(match.Time);
        Assert.Equal(match.Time.AddDays(40), world.Game.g_injuredPlayers.Injuries[Offender].End);
    }

    /// <summary>Players of the user's country get injured, and their contracts end with its season.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheUsersCountryIsHisWhetherHeHasWorkOrNot(bool isSacked)
    {
        world.Game.g_LeagueData[1].SeasonOneStart = 1;
        world.ManageClub(1);
        Game.LastUserClub!.sacked = isSacked;
        var match = Played(CompetitionType.League);
        match.addInjury(Offender, 50, 20, 100);
        match.PostMatch(match.Time);
        Assert.True(Game.playerData(Offender).IsInjured);
        Assert.Equal(new DateTime(2024, 1, 1), Player.GetNextContractExpiryDate(null));
    }

    [Fact]
    public void WhoComesOnInExtraTimeHasPlayedAsASubstitute()
    {
        const int latecomer = Offender + 2;
        var match = Played(CompetitionType.League);
        match.tm1[0].Update(Offender, 0, 90, 6);
        match.tm1[11].Update(latecomer, 100, 90, 6);
        match.PostMatch(match.Time);
        Assert.Equal((1, 0, 90), Appearances(Offender));
        Assert.Equal((0, 1, 0), Appearances(latecomer));

        static (int, int, int) Appearances(int player)
        {
            var stats = Game.playerData(player).CareerStats.CurrentSeasonStats;
            return (
                stats.GetStat(StatType.Appearances),
                stats.GetStat(StatType.SubstituteAppearances),
                stats.GetStat(StatType.MinutesPlayed)
            );
        }
    }

    [Fact]
    public void AMatchThatTheUserLeftOutIsHis()
    {
        world.ManageClub(2);
        var match = new Fixture
        {
            TeamIDs = [1, 2],
            competitiontype = (int)CompetitionType.League,
            CompetitionID = 1,
            countryid = 1,
            Time = PlainWorld.Start,
        };
        match.PostMatch(match.Time);
        Assert.Equal((0, 5, true), (match.homeScore, match.awayScore, match.IsPlayed));
    }

    [Theory]
    [InlineData(CompetitionType.League, 5, false, 1, 1, 1, 1)]
    [InlineData(CompetitionType.League, 6, false, 1, 1, 1, 0)]
    [InlineData(CompetitionType.League, 20, true, 0, 1, 0, 1)]
    [InlineData(CompetitionType.Friendly, 10, false, 2, 0, 2, 0)]
    [InlineData(CompetitionType.Friendly, 11, false, 3, 1, 0, 0)]
    [InlineData(CompetitionType.Cup, 11, false, 3, 1, 0, 0)]
    public void FriendliesAndEarlyCupMatchesAreForEverybody(
        CompetitionType type,
        int difference,
        bool isBig,
        int strength,
        int aim,
        int otherStrength,
        int otherAim
    )
    {
        var match = new Fixture { competitiontype = (int)type };
        Assert.Equal(((strength, aim), (otherStrength, otherAim)), Plans(match.GetPreMatchPlan(difference, -difference, isBig)));
        Assert.Equal(((otherStrength, otherAim), (strength, aim)), Plans(match.GetPreMatchPlan(-difference, difference, isBig)));

        static ((int, int), (int, int)) Plans(Fixture.PreMatchPlan plan) => (plan.HomeTeam, plan.AwayTeam);
    }

    [Theory]
    [InlineData(CompetitionType.Continental, 3, Team.PickRest)]
    [InlineData(CompetitionType.Continental, 6, Team.PickNormal)]
    [InlineData(CompetitionType.League, 3, Team.PickNormal)]
    public void ASideIsSparedForAGreaterMatchSoon(CompetitionType next, int days, int strength)
    {
        world.Game.g_competitions[1] = new Competition();
        var match = Plan(CompetitionType.League, 0, 2);
        Plan(next, days, 3);
        var plan = match.GetPreMatchPlan(0, 0, isBigMatch: false);
        Assert.Equal((strength, Team.PickNormal), (plan.HomeTeam.Strength, plan.AwayTeam.Strength));

        Fixture Plan(CompetitionType type, int day, short opponent)
        {
            var fixture = new Fixture { competitiontype = (int)type, CompetitionID = 1 };
            fixture.SetTeams(1, opponent);
            world.Game.g_season.Schedule.AddFixture(fixture, PlainWorld.Start.Date.AddDays(30 + day).AddHours(20));
            return fixture;
        }
    }

    /// <summary>Teams and attendance depend on the fixture alone, and preparing a match uses none of the career's random numbers.</summary>
    [Fact]
    public void AMatchIsPreparedTheSameWayEachTime()
    {
        var match = Played(CompetitionType.League);
        var prepared = Enumerable
            .Range(0, 2)
            .Select(draws =>
            {
                int state = world.Game.Random.GetRand();
                world.Game.Random.SetSeed(state);
                match.PreFixture(match.Time);
                Assert.Equal(state, world.Game.Random.GetSeed());
                return (string.Join(' ', world.Game.g_tm.SelectMany(side => side.lineup)), match.attendance);
            })
            .ToList();
        Assert.Equal(prepared[0], prepared[1]);
        // A club without a stadium still has a few hundred spectators.
        Assert.InRange(match.attendance, 500, 600);
        Assert.Equal(25, Game.clubData(1)!.squad.Count);
    }

    /// <summary>A missed match raises a player's value, so looking at it must not count.</summary>
    [Theory]
    [InlineData(CompetitionType.League, 1)]
    [InlineData(CompetitionType.PreSeasonComp, 0)]
    public void AMatchIsMissedOnceHoweverOftenTheSideIsChosen(CompetitionType type, int missed)
    {
        world.ManageClub(1);
        var match = Played(type);
        match.isPlayed = false;
        world.Game.g_season.Schedule.AddFixture(match, match.Time);
        world.Game.g_injuredPlayers.AddPlayerInjury(Offender, PlainWorld.Start, PlainWorld.Start.AddDays(9), 100);
        for (int look = 0; look < 3; look++)
        {
            TacticsController.AutoPickTeam();
            TacticsController.ReplaceAbsent();
            match.PreFixture(match.Time);
        }
        Assert.Equal(0, Missed());
        match.isPlayed = true;
        match.PostMatch(match.Time);
        Assert.Equal(missed, Missed());

        static int Missed() => Game.playerData(Offender).CareerStats.SeasonStats.AllStats.Sum(entry => entry.GetStat(StatType.NotAvail));
    }

    private static Fixture Played(CompetitionType type)
    {
        var match = new Fixture
        {
            TeamIDs = [1, 2],
            competitiontype = (int)type,
            CompetitionID = 1,
            countryid = 1,
            Time = PlainWorld.Start,
            isPlayed = true,
            score = [1, 0],
        };
        match.InitPreMatch();
        return match;
    }
}
