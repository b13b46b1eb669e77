using System.Globalization;

namespace Zor.World.Tests;

/// <summary>How clubs of the computer buy and sell.</summary>
[Collection(ProcessWide.Name)]
public sealed class MarketTests : IDisposable
{
    private readonly PlainWorld world = new();

    private TransfersController Market => world.Game.transfersControllerInstance;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 1000)]
    [InlineData(1_000_000, 1_000_000)]
    [InlineData(444_444, 440_000)]
    [InlineData(1_250_000, 1_200_000)]
    [InlineData(7_500_000, 8_000_000)]
    public void FeesAreRoundSums(float amount, int rounded) => Assert.Equal(rounded, TransfersController.RoundedBidAmount(amount));

    /// <summary>The number of players by rating band, best first: those the club had, those it has, and those it needs.</summary>
    [Theory]
    [InlineData("0 0 2 0 0 0", "0 1 0 0 0 0", "0 0 1 0 0 0")]
    [InlineData("0 2 0 0 0 0", "0 0 0 2 0 0", "0 2 0 0 0 0")]
    [InlineData("0 1 1 3 0 0", "0 1 1 3 0 0", "0 0 0 0 0 0")]
    public void BetterPlayersMakeUpForLostOnes(string before, string now, string wanted)
    {
        var missing = Group(now).Differences(Group(before));
        Assert.Equal(wanted, string.Join(' ', missing.ratingBandings.Reverse().Select(band => band.numDefenders)));

        static RatingBandingGroup Group(string counts)
        {
            var group = new RatingBandingGroup();
            foreach (var (place, count) in counts.Split(' ').Reverse().Index())
                group.ratingBandings[place].numDefenders = byte.Parse(count, CultureInfo.InvariantCulture);
            return group;
        }
    }

    [Fact]
    public void AClubBuysWhatItLacksFromItsPartners()
    {
        var (buyer, seller) = (world.ClubWithSquad(1, 28), world.ClubWithSquad(2, 30));
        world.Game.g_LeagueData[1].LeagueToLeagueTransfer.List.Add(new LeagueToLeagueTransfer { LeagueToId = 1, LeagueFromId = 1 });
        buyer.profile.Update(buyer, true);
        var forSale = seller.squad.playerData.FindAll(player => player.PrimaryRole == ePlayerPosition.Defender);
        seller.transferlist.AddRange(forSale.Select(player => player.Id));
        // Now and then a club buys a player without needing him.
        Assert.InRange(Targets().Count, 0, 1);

        // The club loses a defender; one of those for sale is already in talks with another club.
        buyer.squad.players.Remove(buyer.squad.playerData.Find(player => player.PrimaryRole == ePlayerPosition.Defender)!.Id);
        buyer.squad.Changed();
        Market.TransferBidManager.TransferBids.Add(new TransferBid { PlayerId = forSale[0].Id, ClubBidFromId = 9 });
        forSale[1].CacheRating = 75;
        seller.squad.Changed();
        var targets = Targets();
        Assert.Equal(forSale[1].Id, targets[0]);
        Assert.Equal(forSale.Skip(1).Select(player => player.Id).Order(), targets.Order());
        // A player who has left the transfer list within the hour is not a target any more.
        seller.transferlist.Remove(forSale[1].Id);
        Assert.Equal(forSale.Skip(2).Select(player => player.Id).Order(), Targets().Order());
        seller.transferlist.Add(forSale[1].Id);

        // The number of defenders is right, but they are not good enough for the team.
        foreach (var player in buyer.squad.playerData.Where(player => player.PrimaryRole == ePlayerPosition.Defender))
            player.CacheRating = 40;
        buyer.squad.Changed();
        buyer.profile.Update(buyer, true);
        Assert.InRange(Targets().Count, 2, forSale.Count);

        List<int> Targets()
        {
            buyer.profile.CalculateRequiredRatingBands(buyer);
            Market.PlayersSuitableForClub.CreateTransferTargetListForClub(buyer, [1, 2]);
            return Market.PlayersSuitableForClub.SuitablePlayerIds;
        }
    }

    /// <summary>Several bids can be accepted on one day.</summary>
    [Fact]
    public void MoneyThatIsPromisedIsNotSpentAgain()
    {
        var buyer = world.ClubWithSquad(1, 25);
        var stars = world.ClubWithSquad(2, 25, rating: 91).squad.playerData;
        foreach (var star in stars)
            star.Contract.ExpiryDate = PlainWorld.Start.AddYears(3);
        buyer.TransferBudget = 100;
        Assert.True(Market.TransferBidManager.PlaceTransferBid(buyer.ID, stars[5], 60));
        Assert.False(Market.TransferBidManager.PlaceTransferBid(buyer.ID, stars[6], 60));
        Assert.True(Market.TransferBidManager.PlaceTransferBid(buyer.ID, stars[7], 40));
        world.AddLeague(2);
        buyer.Relegated(2);
        Assert.Equal(100, buyer.TransferBudget);
    }

    [Fact]
    public void TheLatestClubsThatWantAPlayerAreKnown()
    {
        for (int club = 1; club <= 30; club++)
            Market.AddClubToPlayerInterestedList(5, club);
        var clubs = Market.PlayerDataClubsInterested[5];
        Assert.Equal(7, clubs.Count);
        Assert.Equal([5, 6, 7], clubs.Skip(4));
        Market.AddClubToPlayerInterestedList(5, clubs[1]);
        Assert.Single(clubs, clubs[1]);
        Market.RemoveClubFromPlayerInterestedList(5, 6);
        Assert.DoesNotContain(6, clubs);
    }

    [Fact]
    public void TheStarsOfTheYearAreNamedOnce()
    {
        var club = world.ClubWithSquad(1, 25);
        var players = club.squad.playerData;
        players[4].GeneratedPotential = 90;
        players[5].CacheRating = 91;
        players[6].GeneratedPotential = 95;
        players[6].LastTransferDate = PlainWorld.Start.AddDays(-200);
        Market.BigPlayers.SetupBigPlayers();
        Assert.Equivalent(new[] { players[4].Id, players[5].Id }, Market.BigPlayers.PlayersList.List, strict: true);
        players[7].GeneratedPotential = 95;
        Market.BigPlayers.SetupBigPlayers();
        Assert.Equal(2, Market.BigPlayers.PlayersList.Count);
        world.Game.CurrentDate = PlainWorld.Start.AddYears(1);
        Market.BigPlayers.SetupBigPlayers();
        Assert.Equal(4, Market.BigPlayers.PlayersList.Count);
    }

    /// <summary>The user has just refused a bid for his star, so there is none the next day.</summary>
    [Fact]
    public void StarsOfTheUserAreLeftInPeaceForAWhile()
    {
        using var market = new MarketWorld();
        var star = market.Player(MarketWorld.Own);
        market.Market.BigPlayers.PlayersList.Add(star.Id, false);
        star.LastTransferDate = PlainWorld.Start.AddYears(-5);
        star.SupposedPotential = 86;
        List<short> clubs = [MarketWorld.Seller, MarketWorld.Rival, MarketWorld.Third];
        star.setLastBidDate(PlainWorld.Start.AddDays(-5));
        Ask();
        Assert.Empty(market.Bids);
        star.setLastBidDate(PlainWorld.Start.AddDays(-50));
        Ask();
        Assert.NotEmpty(market.Bids);

        void Ask()
        {
            for (int day = 0; day < 20 && market.Bids.Count == 0; day++)
                market.Market.BigPlayers.Process(clubs);
        }
    }

    /// <summary>An important player wants his full wage; a player whom his club does not need accepts half of it.</summary>
    [Theory]
    [InlineData(ePlayerSquadStatus.KeyPlayer, 1.0, true)]
    [InlineData(ePlayerSquadStatus.KeyPlayer, 1.5, false)]
    [InlineData(ePlayerSquadStatus.Backup, 1.5, true)]
    [InlineData(ePlayerSquadStatus.Backup, 3.0, false)]
    public void NobodyGoesToALesserClubForMuchLessPay(ePlayerSquadStatus status, double wage, bool goes)
    {
        using var market = new MarketWorld();
        var player = market.Player(MarketWorld.Seller);
        var buyer = market.Game.g_ClubData[MarketWorld.Rival];
        player.SquadStatus = status;
        player.Contract.Wage = (int)(wage * player.GenerateNewContractWages(buyer, 3));
        Assert.Equal(goes, market.Market.TransferBidManager.PlaceTransferBid(buyer.ID, player, 1_000_000));
    }

    [Fact]
    public void AManOverThirtyLosesHisValueDayByDay()
    {
        var player = world.ClubWithSquad(1, 25).squad.playerData[4];
        player.DateOfBirth = PlainWorld.Start.AddYears(-33);
        int today = player.Value;
        world.Game.CurrentDate = PlainWorld.Start.AddDays(-1);
        Assert.InRange(today / (double)player.Value, 0.98, 1);
        world.Game.CurrentDate = PlainWorld.Start.AddDays(300);
        Assert.InRange(player.Value / (double)today, 0.5, 0.8);
    }

    /// <summary>
    /// Each whole point would halve it overnight, and the first day in decline must not raise it, whether or not he has got as good as he
    /// could.
    /// </summary>
    [Theory]
    [InlineData(75, 0)]
    [InlineData(76, 300)]
    public void TheValueOfTheUsersPlayersFallsLittleByLittle(byte potential, int daysOfTraining)
    {
        var player = world.ClubWithSquad(1, 25, rating: 75).squad.playerData[4];
        player.DateOfBirth = PlainWorld.Start.AddYears(-31);
        player.SupposedPotential = player.GeneratedPotential = potential;
        world.ManageClub(1);
        Game.CurrentUserClub!.AddPlayer(player, false);
        world.Game.g_trainingManager.TrainingPlayer[player.Id] = new TrainingPlayer { DaysIncrease = daysOfTraining };
        for (int week = 0; week < 250; week++)
        {
            int before = player.Value;
            world.Game.CurrentDate = world.Game.CurrentDate.AddDays(7);
            player.RefreshCachedRating();
            Assert.InRange(player.Value / (double)before, 0.95, 1);
        }
        Assert.InRange(player.Rating, 65, 73);
    }

    /// <summary>Otherwise a man who has just been bought could be sold for more.</summary>
    [Fact]
    public void WhoStillGetsBetterIsWorthNoMoreAtTheUsersClub()
    {
        var player = world.ClubWithSquad(1, 25, rating: 65).squad.playerData[4];
        (player.GeneratedPotential, player.DateOfBirth) = (85, PlainWorld.Start.AddYears(-18));
        world.Game.CurrentDate = world.Game.CurrentDate.AddDays(100);
        player.RefreshCachedRating();
        Assert.InRange(player.GetRatingPrecise(world.Game.CurrentDate, false) % 1, 0.5, 1);
        int elsewhere = player.Value;
        world.ManageClub(1);
        Game.CurrentUserClub!.AddPlayer(player, false);
        Assert.InRange(player.Value / (double)elsewhere, 0.9, 1.1);
    }

    [Fact]
    public void OneMatchOnTheBenchHardlyCostsAPlayerAnyOfHisValue()
    {
        var player = world.ClubWithSquad(1, 25).squad.playerData[4];
        var league = world.PlayLeague(1);
        double before = player.Value;
        Assert.InRange(After(1), 0.95, 0.99);
        Assert.InRange(After(10), 0.7, 0.85);

        double After(byte matches)
        {
            league.GamesPld[league.GetClubIDIndex(player.ClubId)] = matches;
            return player.Value / before;
        }
    }

    /// <summary>He has not missed what his new club played before he came. Whoever was left out at his old club gains nothing by moving.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void APlayerIsWorthTheSameBeforeAndAfterHeSigns(byte missed)
    {
        using var market = new MarketWorld();
        var player = market.Player(MarketWorld.Seller);
        Play(MarketWorld.Seller, missed);
        Play(MarketWorld.Rival, 20);
        int before = player.Value;
        Assert.True(new TransferPlayer(market.Bid(MarketWorld.Rival, player, 1_000_000), new ContractInfo()).CompletePaidDeal(true));
        Assert.Equal(before, player.Value);
        Play(MarketWorld.Rival, 30);
        int leftOut = player.Value;
        Assert.Equal(missed > 0, leftOut == before);
        PlayerCareerStats.PersistSeasonStats();
        Play(MarketWorld.Rival, 10);
        Assert.Equal(leftOut, player.Value);

        void Play(short club, byte matches)
        {
            var league = market.Game.g_season.Leagues[0];
            league.GamesPld[league.GetClubIDIndex(club)] = matches;
        }
    }

    [Fact]
    public void WhoeverHasBeenBoughtStaysForAWhile()
    {
        var player = world.ClubWithSquad(1, 25).squad.playerData[4];
        player.LastTransferDate = PlainWorld.Start.AddDays(-500);
        Assert.True(player.CanTransfer);
        player.PreviousClubs.Add(2);
        Assert.False(player.CanTransfer);
        world.Game.CurrentDate = PlainWorld.Start.AddYears(3);
        Assert.True(player.CanTransfer);
    }

    [Theory]
    [InlineData(20, 99, true)]
    [InlineData(20, 40, false)]
    [InlineData(27, 99, false)]
    public void NoClubLosesATalentForNothing(int age, byte rating, bool stays)
    {
        var player = world.ClubWithSquad(1, 25).squad.playerData.Find(player => !player.IsGoalKeeper)!;
        player.DateOfBirth = PlainWorld.Start.AddYears(-age).AddDays(-1);
        player.CacheRating = rating;
        player.Contract.ExpiryDate = PlainWorld.Start;
        player.CheckIfContractExpired();
        Assert.Equal(stays, player.HasClub);
    }

    [Fact]
    public void TheAccountOfAClubKnowsItsPositions()
    {
        var players = world.ClubWithSquad(1, 25).squad.playerData;
        var (keeper, defenders) = (
            players.Find(player => player.IsGoalKeeper)!,
            players.FindAll(player => player.PrimaryRole == ePlayerPosition.Defender)
        );
        var account = new TransferTransactionsManager();
        account.IncomingPlayerAction(defenders[0], 100);
        account.IncomingPlayerAction(defenders[1], 200);
        account.OutgoingPlayerAction(keeper, 50);
        var bought = account.CurrentTransactions.TransactionsIn.Items[(int)ePlayerPosition.Defender];
        Assert.Equal((2, 1, 300), (bought.Count, bought.Consecutive, bought.Amount));
        Assert.Equal(250, account.CurrentBalance);
        account.PeriodEnded(Game.clubData(1)!);
        Assert.Equal((0, 250), (account.CurrentTransactions.Balance, account.CurrentBalance));
    }
}
