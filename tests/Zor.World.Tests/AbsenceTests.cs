namespace Zor.World.Tests;

/// <summary>Club and country both ask whether a player is absent, and each gets the answer for its own matches.</summary>
[Collection(ProcessWide.Name)]
public sealed class AbsenceTests : IDisposable
{
    private const int Cup = 77;

    private readonly MarketWorld world = new();
    private readonly PlayerData player;
    private readonly Fixture league = new() { competitiontype = (int)CompetitionType.League, CompetitionID = 1 },
        abroad = new() { competitiontype = (int)CompetitionType.Continental, CompetitionID = Cup },
        friendly = new() { competitiontype = (int)CompetitionType.Friendly };

    public AbsenceTests()
    {
        player = world.Player(MarketWorld.Own);
        world.Game.g_competitions[Cup] = new Competition { ID = Cup };
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void ABanHoldsWhereItWasGiven()
    {
        Assert.Null(player.AbsenceFrom(league));
        world.Game.g_association[player.AssociationID].MatchBan[player.Id] = 2;
        Assert.Equal((PlayerStatus.Suspended, 2), (player.AbsenceFrom(league)!.Value.Reason, player.AbsenceFrom(league)!.Value.Matches));
        Assert.Null(player.AbsenceFrom(abroad));
        world.Game.g_competitions[Cup].MatchBan[player.Id] = 1;
        Assert.Equal(1, player.AbsenceFrom(abroad)!.Value.Matches);
        Assert.All([friendly, null], match => Assert.Null(player.AbsenceFrom(match)));
        Assert.Null(player.AbsenceFromCountry(null));
    }

    [Fact]
    public void LeaveIsAMatterOfTheClubAndAnInjuryOfBoth()
    {
        player.StatusInfo!.AbsentFromSquad = true;
        Assert.Equal((PlayerStatus.Unavailable, 1), (player.AbsenceFrom(null)!.Value.Reason, player.AbsenceFrom(null)!.Value.Matches));
        Assert.Null(player.AbsenceFromCountry(null));
        var back = world.Game.CurrentDate.AddDays(12);
        world.Game.g_injuredPlayers.AddPlayerInjury(player.Id, world.Game.CurrentDate, back, 112);
        Assert.All(
            [player.AbsenceFrom(friendly), player.AbsenceFromCountry(null)],
            absence => Assert.Equal((PlayerStatus.Injured, back), (absence!.Value.Reason, absence.Value.ReturnDate))
        );
    }

    [Fact]
    public void NobodyPlaysForTwoClubsOnOneDay()
    {
        world.Game.CurrentDate = world.Game.CurrentDate.Date.AddDays(10).AddHours(12);
        var (schedule, today) = (world.Game.g_season.Schedule, world.Game.CurrentDate.Date);
        var last = new Fixture { competitiontype = (int)CompetitionType.League, isPlayed = true };
        last.SetTeams(MarketWorld.Seller, MarketWorld.Rival);
        last.InitPreMatch();
        last.tm1[5].Update(player.Id, 0, 90, 6);
        schedule.AddFixture(last, today.AddHours(1));
        Assert.Null(player.AbsenceFrom(league));

        league.SetTeams(MarketWorld.Own, MarketWorld.Third);
        schedule.AddFixture(league, today.AddHours(15));
        Assert.Equal(today.AddDays(1), player.AbsenceFrom(league)!.Value.ReturnDate);
        Assert.Null(player.AbsenceFromCountry(null));
        Assert.All(
            world.Game.g_ClubData[MarketWorld.Own].squad.playerData.Where(other => other != player),
            other => Assert.Null(other.AbsenceFrom(league))
        );
    }
}
