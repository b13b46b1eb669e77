using System.Globalization;

namespace Zor.World.Tests;

/// <summary>Players who are away for a while.</summary>
[Collection(ProcessWide.Name)]
public sealed class LoanTests : IDisposable
{
    private readonly MarketWorld world = new();

    public void Dispose() => world.Dispose();

    private LoanManager Loans => world.Market.LoanManager;

    [Theory]
    [InlineData("2023-08-10", "2024-06-01")]
    // The first Saturday of June is still to come, so the loan lasts a year longer.
    [InlineData("2024-01-10", "2025-06-01")]
    public void ALoanEndsInTheNextYear(string agreed, string end)
    {
        world.Game.CurrentDate = DateTime.Parse(agreed, CultureInfo.InvariantCulture);
        var loan = new LoanReturn { ClubBidFromId = MarketWorld.Rival };
        loan.CalculateLoanReturnDate();
        Assert.Equal(DateTime.Parse(end, CultureInfo.InvariantCulture), loan.ReturnDate);
    }

    [Fact]
    public void BoysWithoutAPlaceCanBeAskedForAndTheListNamesWhomTheirClubsOffer()
    {
        var boy = world.Game.g_ClubData[MarketWorld.Seller].squad.playerData.First(player => !player.GetFirstTeam());
        boy.SquadStatus = ePlayerSquadStatus.Youngster;
        boy.AddToShortList();
        Assert.Equal(eBidStatus.LoanBidAccepted, boy.ClubData!.IsWillingToLoanPlayer(boy));
        Assert.DoesNotContain(boy, TransferLists.LoanList());
        Loans.AddToLoanList(boy.Id);
        Assert.Contains(boy, TransferLists.LoanList());

        var willing = new PlayerSearch { interestedOnly = true };
        Assert.Contains(boy, TransferLists.LoanList(willing));
        boy.ClubData.BitterRivals.Add(MarketWorld.Own);
        Assert.DoesNotContain(boy, TransferLists.LoanList(willing));
        Assert.Contains(boy, TransferLists.LoanList());
    }

    /// <summary>The agreed price is paid on the day on which the loan ends, if the club has the money.</summary>
    [Theory]
    [InlineData(3000, true)]
    [InlineData(2999, false)]
    public void AnOptionToBuyIsTakenUpAtTheEnd(int balance, bool stays)
    {
        var end = PlainWorld.Start.AddMonths(4);
        var player = Borrow(end, price: 3000);
        Assert.Equal((MarketWorld.Own, MarketWorld.Seller, end), (player.ClubId, player.LoanParentClubId, player.LoanReturnDate));
        Assert.True(world.HasTold(MessageID.Loan_Bid_With_Obligation_To_Buy_Accepted));

        world.SetWindow(isOpen: false);
        (world.Game.CurrentDate, world.User.Balance) = (end, balance);
        Loans.Process(false);
        Assert.Equal((stays ? MarketWorld.Own : MarketWorld.Seller, 0), (player.ClubId, player.LoanParentClubId));
        Assert.Equal(stays ? 0 : balance, world.User.Balance);
        Assert.Contains(player.Id, world.Game.g_ClubData[player.ClubId].squad.players);
        Assert.True(world.HasTold(stays ? MessageID.Loan_Expiring_Confirm_Purchase : MessageID.Transfer_Failed_Lack_Of_Funds));
    }

    [Fact]
    public void WhoIsSentBackEarlyIsNotBought()
    {
        var player = Borrow(PlainWorld.Start.AddMonths(4), price: 3000);
        double left = world.User.Balance - player.LoanTerminationCost;
        Assert.True(Loans.ReturnManager.TerminatePlayerLoan(player));
        Assert.Equal((MarketWorld.Seller, left), (player.ClubId, world.User.Balance));
        Assert.True(player.IsEligibleForTransferBids);
    }

    /// <summary>Better players earn more at a club, and so does everybody at a better club.</summary>
    [Fact]
    public void ABorrowedPlayerCostsWhatWasAgreedHoweverGoodHeGets()
    {
        var (player, club) = (world.Player(MarketWorld.Seller), world.Game.g_ClubData[MarketWorld.Own]);
        player.Contract.Wage = 1_000_000;
        int agreed = player.GetLoanWage(club);
        Assert.Same(player, Borrow(PlainWorld.Start.AddMonths(4), price: 0));
        player.CacheRating += 5;
        Assert.True(player.GetLoanWage(club) > agreed);
        Assert.Equal(agreed, player.PaidWage);
    }

    /// <summary>Whoever would like to keep him can bid for him now.</summary>
    [Fact]
    public void WhoGoesHomeIsNotLentElsewhereInTheSameHour()
    {
        var player = Borrow(PlainWorld.Start.AddMonths(4), price: 0);
        world.Game.CurrentDate = player.LoanReturnDate;
        Loans.Process(false);
        Assert.True(player is { ClubId: MarketWorld.Seller, IsOnLoanList: true });
        LetRivalNeed(player, 85);
        Loans.MakeLoanBidsForClub(world.Game.g_ClubData[MarketWorld.Rival]);
        Assert.Equal(MarketWorld.Seller, player.ClubId);
        Assert.Contains(PlayerActions.MakeTransferBid, PlayerActionRules.Of(player));
    }

    /// <summary>Some finals are played after the day on which most loans end.</summary>
    [Fact]
    public void ABorrowedPlayerStaysForTheLastMatchOfTheSeason()
    {
        var end = PlainWorld.Start.AddMonths(11);
        var player = Borrow(end, price: 0);
        var final = new Fixture { countryid = 1, Time = end.AddDays(7).AddHours(15) };
        final.SetTeamsAndStadium(MarketWorld.Own, MarketWorld.Third);
        world.Game.g_season.Schedule.AddFixture(final, final.Time);
        world.Game.CurrentDate = end.AddHours(9);
        Assert.Equal(end, player.LoanReturnDate);
        Loans.Process(false);
        Assert.Equal((MarketWorld.Own, end.AddDays(8)), (player.ClubId, player.LoanReturnDate));
        world.Game.CurrentDate = end.AddDays(8).AddHours(9);
        Loans.Process(false);
        Assert.Equal(MarketWorld.Seller, player.ClubId);
    }

    /// <summary>Another club was faster: the user neither gets the player nor has a loan to end.</summary>
    [Fact]
    public void WhoHasMovedMeanwhileIsNotBorrowed()
    {
        var player = world.Player(MarketWorld.Seller);
        player.SquadStatus = ePlayerSquadStatus.NotNeeded;
        Assert.True(
            Loans.TryPlaceLoanBid(
                new LoanBid
                {
                    PlayerId = player.Id,
                    ClubBidFromId = MarketWorld.Own,
                    ClubBidToId = MarketWorld.Seller,
                    Date = PlainWorld.Start.AddMonths(4),
                },
                player
            )
        );
        var move = new TransferBase
        {
            PlayerId = player.Id,
            ClubBidFromId = MarketWorld.Rival,
            ClubBidToId = MarketWorld.Seller,
            Amount = 1000,
        };
        Assert.True(new TransferPlayer(move, new()).CompleteDeal(true));
        Loans.Process(false);
        Assert.Empty(Loans.ReturnManager.ReturnDates);
        Assert.Equal((MarketWorld.Rival, false), (player.ClubId, world.User.PlayerStatus.ContainsKey(player.Id)));
        Assert.True(world.HasTold(MessageID.Loan_Bid_Rejected));
    }

    /// <summary>On the next morning the window still counts as open, but only for what was agreed in it.</summary>
    [Fact]
    public void NobodyAsksForALoanAfterTheLastDayOfTheWindow()
    {
        var player = world.Player(MarketWorld.Own);
        var window = world.Game.g_association[1].TransferWindowDates;
        window.EndDate = world.Game.CurrentDate.Date.AddMinutes(-1);
        Assert.False(Loans.TryPlaceLoanBid(MarketWorld.Rival, player, 0, 2, null));
        window.EndDate = window.EndDate.AddDays(1);
        Assert.True(Loans.TryPlaceLoanBid(MarketWorld.Rival, player, 0, 2, null));
    }

    [Fact]
    public void TheUserLendsAPlayerAndCallsHimBackForAFee()
    {
        var player = world.Player(MarketWorld.Own);
        var free = Game.clubData(MarketWorld.Own)!.AvailableSquadNo;
        free.Clear();
        free.AddRange([41, 42, 43]);
        player.SquadNo = 40;
        Assert.True(Loans.TryPlaceLoanBid(MarketWorld.Rival, player, 0, 2, null));
        Assert.False(Loans.TryPlaceLoanBid(MarketWorld.Third, player, 0, 2, null));
        Loans.acceptLoanBid(Loans.loanBids[0]);
        Loans.Process(false);
        Assert.Equal((MarketWorld.Rival, MarketWorld.Own), (player.ClubId, player.LoanParentClubId));
        Assert.NotNull(player.FindStatusInfo());
        Assert.Equal(
            (world.Game.CurrentDate, world.Game.CurrentDate),
            (Game.clubData(MarketWorld.Own)!.LastLoanOutDate, Game.clubData(MarketWorld.Rival)!.LastLoanInDate)
        );
        // The lent player still counts, so the surname alone is ambiguous.
        var namesake = world.Player(MarketWorld.Own);
        (player.Forename, player.Surname, namesake.Forename, namesake.Surname) = ("Ann", "Bell", "Beth", "Bell");
        Assert.Equal(("Bell", namesake.ShortName), (namesake.GetSurname(false), namesake.GetSurname(true)));
        // Messages about him need his first name, too.
        Assert.Equal(player.ShortName, player.GetSurname(true));
        int cost = player.LoanTerminationCost;
        Assert.True(cost > 0);
        double balance = world.User.Balance;
        Assert.True(Loans.ReturnManager.RecallPlayerFromLoan(player.Id));
        Assert.Equal((MarketWorld.Own, balance - cost), (player.ClubId, world.User.Balance));
        // His number has become free, and the user gives him a new one.
        Assert.Equal((0, 4), (player.SquadNo, free.Count));
        // A player who comes back from a loan must not be marked as not needed.
        Assert.True(PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.Backup) >= 0);
        Assert.Equal(player.SquadStatus, player.StatusInfo!.ExpectedSquadStatus);
        Assert.True(player.IsEligibleForTransferBids);
        Assert.False(Loans.ReturnManager.RecallPlayerFromLoan(player.Id));
        Assert.Empty(Loans.ReturnManager.ReturnDates);
        Assert.Equal(player.Id, Assert.Single(world.Game.g_trainingManager.LoanReports).PlayerID);
    }

    /// <summary>Nobody is blamed for the month in which he moved.</summary>
    [Fact]
    public void TheMonthlyLetterNamesWhoDoesNotPlayOnLoan()
    {
        var player = world.Player(MarketWorld.Own);
        Assert.True(Loans.TryPlaceLoanBid(MarketWorld.Rival, player, 0, 2, null));
        Loans.acceptLoanBid(Loans.loanBids[0]);
        Loans.Process(false);
        var match = new Fixture { competitiontype = (int)CompetitionType.League, isPlayed = true };
        match.SetTeams(MarketWorld.Rival, MarketWorld.Third);
        world.Game.g_season.Schedule.AddFixture(match, PlainWorld.Start.AddDays(20));
        world.Game.CurrentDate = PlainWorld.Start.AddDays(25);
        Assert.Empty(world.Game.g_trainingManager.IdleOnLoan);

        world.Game.CurrentDate = PlainWorld.Start.AddDays(40);
        MessageManager.LoanReport();
        Assert.Equal(
            player.Id,
            Assert.Single(world.User.messages.Last(letter => letter.TemplateID == MessageID.Loan_Report).Players).PlayerId
        );
        player.CareerStats.AddToStats(7, 1, MarketWorld.Rival, new CompetitionStatsInfo(), isSub: true);
        Assert.Empty(world.Game.g_trainingManager.IdleOnLoan);
    }

    /// <summary>Another man has taken his place in the first team, which would otherwise be too large for anybody to join.</summary>
    [Fact]
    public void WhoComesBackDoesNotOverfillTheFirstTeam()
    {
        var squad = Game.clubData(MarketWorld.Own)!.squad;
        var player = squad.playerData.FindLast(one => one.IsFirstTeam && !one.IsGoalKeeper)!;
        Assert.True(Loans.TryPlaceLoanBid(MarketWorld.Rival, player, 0, 2, null));
        Loans.acceptLoanBid(Loans.loanBids[0]);
        Loans.Process(false);
        Assert.True(squad.playerData.First(one => !one.IsFirstTeam).SetFirstTeam());
        Assert.True(Loans.ReturnManager.RecallPlayerFromLoan(player.Id));
        Assert.Equal(Constants.NumFirstTeamPlayers, squad.playerData.Count(one => one.IsFirstTeam));
    }

    /// <summary>He goes there to play.</summary>
    [Fact]
    public void OnlyClubsWithMatchesAskForAUsersPlayer()
    {
        var player = world.Player(MarketWorld.Own);
        (player.DateOfBirth, player.StartRating, player.CacheRating) = (PlainWorld.Start.AddYears(-19), 50, 50);
        player.LastTransferDate = PlainWorld.Start.AddDays(-365);
        Assert.Empty(player.GetInterestedUnmanagedClubsLoanPlayer(MarketWorld.Own, null));
        // The user has been told that clubs ask for him from today.
        player.LastTransferDate = PlainWorld.Start.AddDays(-366);
        Assert.NotEmpty(player.GetInterestedUnmanagedClubsLoanPlayer(MarketWorld.Own, null));
        world.Game.g_season.Leagues.Clear();
        Assert.Empty(player.GetInterestedUnmanagedClubsLoanPlayer(MarketWorld.Own, null));
    }

    /// <summary>The user's club keeps no records of men who were lent out before he came.</summary>
    [Fact]
    public void WhoWasLentOutBeforeTheUserCameCanStillRenew()
    {
        var player = world.Player(MarketWorld.Own);
        Assert.True(Loans.TryPlaceLoanBid(MarketWorld.Rival, player, 0, 2, null));
        Loans.acceptLoanBid(Loans.loanBids[0]);
        Loans.Process(false);
        world.User.PlayerStatus.Remove(player.Id);
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.HighestWage);
        Assert.Equal(TalksResult.Signed, talks.Submit());
        Assert.True(world.HasTold(MessageID.Transfer_Renewed_Contract_Accepted));
    }

    /// <summary>He hears that it is off, unless it came and went within the last hours of the window, before he could see it.</summary>
    [Theory]
    [InlineData(14, false, 1, false)]
    [InlineData(15, false, 0, true)]
    [InlineData(1, true, 0, true)]
    [InlineData(0, true, 0, false)]
    public void ABidForTheUsersPlayerWaitsTwoWeeks(int days, bool isLastDay, int left, bool isTold)
    {
        Assert.True(Loans.TryPlaceLoanBid(MarketWorld.Rival, world.Player(MarketWorld.Own), 0, 2, null));
        world.Game.CurrentDate = PlainWorld.Start.AddDays(days);
        Loans.Process(isLastDay);
        Assert.Equal(left, Loans.loanBids.Count);
        Assert.Equal(isTold, world.HasTold(MessageID.Loan_Bid_Withdrawn));
    }

    /// <summary>Clubs of the computer agree at once, but borrow only the first player on the list.</summary>
    [Theory]
    [InlineData(81, true)]
    [InlineData(91, true)]
    [InlineData(92, false)]
    [InlineData(80, false)]
    public void AClubBorrowsSomebodyWhoIsBetterThanItsWeakest(byte rating, bool comes)
    {
        var player = world.Player(MarketWorld.Seller);
        LetRivalNeed(player, rating);
        Loans.LoanList.List.Add(player.Id);
        Loans.MakeLoanBidsForClub(world.Game.g_ClubData[MarketWorld.Rival]);
        Assert.Equal(comes ? MarketWorld.Rival : MarketWorld.Seller, player.ClubId);
        Assert.Equal(comes ? 1 : 0, Loans.ReturnManager.ReturnDates.Count);
        Assert.Equal(
            comes ? [eType.LoanReturn, eType.Loan] : [],
            world.Market.HistoryManager.TransferHistory.Where(move => move.PlayerId == player.Id).Select(move => move.Type)
        );
    }

    /// <summary>Gives a player the position of the rival's weakest man.</summary>
    private static void LetRivalNeed(PlayerData player, byte rating)
    {
        (player.CacheRating, player.Position, player.PreferredPosition) = (rating, (int)PlayerPosition.GK, (int)PlayerPosition.GK);
        var weakest = TeamPlayerStrengthsRating.GetWeakestFirstTeamPlayer(MarketWorld.Rival, false)!.PlayerToReplace!;
        (player.Position, player.PreferredPosition) = (weakest.Position, weakest.PreferredPosition);
    }

    /// <summary>Borrows a player with an option to buy him at the end.</summary>
    private PlayerData Borrow(DateTime end, int price)
    {
        var player = world.Player(MarketWorld.Seller);
        player.SquadStatus = ePlayerSquadStatus.NotNeeded;
        var bid = new LoanBid
        {
            PlayerId = player.Id,
            ClubBidFromId = MarketWorld.Own,
            ClubBidToId = MarketWorld.Seller,
            Amount = price,
            Date = end,
            Contract = new(),
        };
        Assert.True(Loans.TryPlaceLoanBid(bid, player));
        Loans.Process(false);
        return player;
    }
}
