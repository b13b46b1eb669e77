namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class ContractTests : IDisposable
{
    private readonly PlainWorld world = new();

    private static PlayerContractHelper UsualClub =>
        new()
        {
            LeagueRatingMultiplier = 1,
            LeagueStartMonth = 7,
            TeamRatingMultiplier = 1,
            TeamAverageRating = 80,
        };

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(18, 1, 3, 5)]
    [InlineData(22, 2, 3, 5)]
    [InlineData(25, 1, 1, 5)]
    [InlineData(31, 2, 2, 5)]
    [InlineData(32, 1, 1, 3)]
    [InlineData(36, 2, 2, 3)]
    public void LengthsFollowAge(int age, int minimum, int shortest, int longest)
    {
        var contract = new PlayerContract();
        var lengths = Enumerable.Range(0, 2000).Select(_ => contract.GenerateNewLengthForUnmanagedClub(minimum, age)).ToHashSet();
        Assert.Equal(Enumerable.Range(shortest, longest - shortest + 1), lengths.Order());
    }

    [Fact]
    public void AClubBeginsWithFewOneYearContracts()
    {
        var helper = UsualClub;
        int ofOneYear = 0;
        for (int id = 1; id <= 60; id++)
        {
            var player = helper.PlayerData = world.Player(PlayerPosition.MC, id: id);
            player.Contract.GenerateInitial(helper, 2023);
            Assert.InRange(player.Contract.Wage, 50, 100_000);
            Assert.Equal(new DateTime(player.Contract.ExpiryDate.Year, 7, 1), player.Contract.ExpiryDate);
            ofOneYear += player.Contract.ExpiryDate.Year == 2024 ? 1 : 0;
        }
        Assert.Equal(PlayerContract.MaxOneYearContractsPerClub, ofOneYear);
    }

    /// <summary>None of the players has played, but a club must not lose half its squad in a summer.</summary>
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void OnlyTheWeakestAreLetGo(bool isPlayed, int leavers)
    {
        var club = world.ClubWithSquad(2, 30, age: 28);
        var end = PlainWorld.Start.AddDays(270);
        club.squad.playerData.ForEach(player => player.Contract = new PlayerContract { Wage = 1000, ExpiryDate = end });
        club.squad.playerData.Take(5).ToList().ForEach(player => player.CacheRating = 60);
        club.ProcessUnmanagedClubContracts(new PlayerContractHelper { LeagueRatingMultiplier = 1, IsPlayableLeague = isPlayed });
        Assert.Equal(club.squad.playerData.Take(leavers), club.squad.playerData.Where(player => player.Contract.ExpiryDate == end));
    }

    [Fact]
    public void ContractsEndWithTheSeasonOfTheirLeagueWhereverTheUserPlays()
    {
        world.ClubWithSquad(1, 11);
        world.ManageClub(1);
        world.Game.g_LeagueData[1].SeasonOneStart = 1;
        world.Game.g_UnplayableLeagueData[9] = new LeagueData { Id = 9, SeasonOneStart = 7 };
        Assert.Equal(
            (1, 7),
            (PlayerContract.ConvertContractYearsToDate(1, 1).Month, PlayerContract.ConvertContractYearsToDate(1, 9).Month)
        );
    }

    [Fact]
    public void WhoCameAsABoyEarnsWhatHeIsWorthToday()
    {
        var helper = UsualClub;
        var (star, grown) = (world.Player(PlayerPosition.MC, id: 1), world.Player(PlayerPosition.MC, id: 2));
        (star.StartRating, grown.StartRating) = (90, 60);
        foreach (var player in new[] { star, grown })
            player.SupposedPotential = player.CacheRating = 90;
        Assert.Equal(star.WageModifierForClub(helper), grown.WageModifierForClub(helper));
    }

    /// <summary>The save comes from a version with other wages.</summary>
    [Fact]
    public void TheUsersMenKeepTheirContractsAndOthersGetNewOnes()
    {
        var (own, other) = (world.ClubWithSquad(1, 11), world.ClubWithSquad(2, 11));
        world.ManageClub(1);
        foreach (var player in own.squad.playerData.Concat(other.squad.playerData))
            player.Contract = new PlayerContract { Wage = 60, ExpiryDate = PlainWorld.Start.AddYears(2) };
        own.squad.playerData.ForEach(player => Game.CurrentUserClub!.PlayerStatus[player.Id] = new PlayerStatusInfo());
        Game.CurrentUserClub!.KeepContracts();
        LeagueList.RenewWages();
        Assert.All(
            own.squad.playerData,
            player => Assert.Equal((60, true), (player.Contract.Wage, player.IsConcernPaused(ConcernType.ContractWage)))
        );
        Assert.All(other.squad.playerData, player => Assert.True(player.Contract.Wage > 1000));
    }

    /// <summary>Otherwise half of the user's squad would ask in his first season for money that the club does not have.</summary>
    [Fact]
    public void WhoEarnsLessBecauseTheClubIsPoorDoesNotComplainInTheFirstSeason()
    {
        var club = world.ClubWithSquad(1, 11);
        world.ManageClub(1);
        foreach (var player in club.squad.playerData)
        {
            player.Contract = new PlayerContract { Wage = 100_000, ExpiryDate = PlainWorld.Start.AddYears(2) };
            Game.CurrentUserClub!.PlayerStatus[player.Id] = new PlayerStatusInfo();
        }
        ClubOutlook.FitWages(club, loss: 0);
        Assert.All(
            club.squad.playerData,
            player => Assert.Equal((true, true), (player.Contract.Wage < 100_000, player.IsConcernPaused(ConcernType.ContractWage)))
        );
    }

    [Theory]
    [InlineData("2023-07-01", "2023-08-15", "2023-09-01")]
    [InlineData("2023-09-01", "2023-08-15", "2023-09-01")]
    public void AContractOutlastsADate(string expiry, string date, string after)
    {
        var contract = new PlayerContract { ExpiryDate = Date(expiry) };
        contract.EnsureNotExpireBefore(Date(date));
        Assert.Equal(Date(after), contract.ExpiryDate);
    }

    [Fact]
    public void ReleasingCostsHalfOfEveryBegunWeek() =>
        Assert.Equal(1000, new PlayerContract { ExpiryDate = PlainWorld.Start.AddDays(8), Wage = 1000 }.ReleaseCompensationAmount);

    [Theory]
    [InlineData(1000, 5)]
    [InlineData(750, 4)]
    [InlineData(740, 3.5)]
    [InlineData(490, 2)]
    public void AWageBelowHisDemandCostsPatience(int offer, double left)
    {
        var demand = new ContractInfo
        {
            DemandedWages = 1000,
            ContractLength = 3,
            SquadStatus = ePlayerSquadStatus.FirstTeam,
        };
        var patience = new PlayerPatience(demand, false, false);
        Assert.Equal(1, patience.GetProjectedPatience());
        patience.OnWageOfferChanged(offer);
        Assert.Equal(left - 1, patience.GetProjectedPatience());
        patience.OnSquadStatusChanged(ePlayerSquadStatus.Backup);
        patience.OnContractLengthChanged(4);
        Assert.Equal(left - 3.5, patience.GetProjectedPatience());
    }

    [Fact]
    public void WhoWantsToLeaveDoesNotTalk() => Assert.True(new PlayerPatience(new ContractInfo(), true, true).PatienceHasRunOut);

    private static DateTime Date(string text) => DateTime.Parse(text, System.Globalization.CultureInfo.InvariantCulture);
}
