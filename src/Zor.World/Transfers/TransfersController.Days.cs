namespace Zor.World;

/// <remarks>The days of the market. Its chance depends on the career and the date alone, and disturbs nothing else.</remarks>
public partial class TransfersController
{
    private const int DaysBetweenPurchases = 14;

    private const int SmallSquad = 22;
    private const PlayerPosition AnyPosition = PlayerPosition.GK | PlayerPosition.AnyOutField;
    private const int DaysOfWeek = 7;

    /// <summary>A club that has signed somebody after this day waits. Two weeks, in spite of the name.</summary>
    public static DateTime OneWeekAgo => Today.AddDays(-DaysBetweenPurchases);

    private List<Club>? activeClubs;

    /// <summary>The clubs that take part in the day's trade, by id.</summary>
    public List<Club> ActiveClubList =>
        activeClubs ??= Game.GetInstance().g_ClubData.Values.Where(club => club.IsClubActive).OrderBy(club => club.ID).ToList();

    private static DateTime Today => Game.GetInstance().CurrentDate;

    private static Association Home => Game.CurrentUserClubAssociation;

    /// <summary>One day of trade.</summary>
    /// <returns>Whether the user has news.</returns>
    public bool Process()
    {
        if (LastDateTransfersProcessed == DateTime.MinValue)
            Initialise(Today);
        if (IsClosed)
        {
            FillSquadsWithoutTrade();
            return false;
        }
        activeClubs = null;
        var home = Home;
        if (home.IsFirstDayOfTransferWindow || BigPlayers.PlayersYear == 0)
        {
            ForgetQuarrels();
            bool isFirst = BigPlayers.PlayersYear == 0;
            var known = Game.CurrentUserClub?.RetiringPlayers ?? [];
            InitProfileLists(createOriginalProfile: isFirst);
            // The first mail of a career says it itself.
            if (!isFirst)
                Game.CurrentUserClub?.SendPlayerRetirementWarningMessages(known);
            if (home.IsPreSeasonWindow)
                LoanManager.NewSeason();
        }
        int newest = NewestLetter();
        TransferBidManager.BidsForManagedPlayersThisTurn = 0;
        var game = Game.GetInstance();
        game.Random.DrawFrom(
            unchecked(game.Seed + (int)Today.ToFileTimeUtc()),
            () =>
            {
                if (!home.IsLastDayOfTransferWindow)
                {
                    ProcessAll(eLastDayPhase.Morning, false);
                    return;
                }
                LeagueList.RecalcFanbaseSize();
                foreach (
                    var phase in (eLastDayPhase[])[eLastDayPhase.Morning, eLastDayPhase.Afternoon, eLastDayPhase.Late, eLastDayPhase.Late]
                )
                    ProcessAll(phase, true);
            }
        );
        return Messages.NewestToStopFor?.Id > newest;
    }

    /// <summary>The last day of the user's window has four rounds.</summary>
    public bool ProcessLastDayOfTransferWindow()
    {
        if (!Home.IsLastDayOfTransferWindow)
            return false;
        Process();
        return true;
    }

    public void Initialise(DateTime currentDate)
    {
        LastDateTransfersProcessed = currentDate;
        TransferWindowHandler.SetupAssociationTransferWindows();
        TransferWindowHandler.UpdateTransferWindows();
    }

    /// <summary>A saved career goes on with the windows as they were.</summary>
    public void PostLoad()
    {
        LastDateTransfersProcessed = Today;
        TransferWindowHandler.SetupAssociationTransferWindows();
    }

    /// <summary>Before a window clubs look at what they have, the stars of the year are named, and some players begin to dream.</summary>
    public void InitProfileLists(bool createOriginalProfile)
    {
        ClubList.InitProfileLists(createOriginalProfile);
        BigPlayers.SetupBigPlayers();
        var game = Game.GetInstance();
        game.Random.DrawFrom(
            game.Seed + Today.Year,
            () =>
            {
                var continental = Continents.UnplayableTopDivisionsClubList(-1);
                foreach (short id in game.g_LeagueData.Values.SelectMany(league => league.ClubIDs))
                    Game.clubData(id)!.RebuildPlayersWantingBigClubTransfer(continental);
            }
        );
    }

    /// <summary>The first mail of a career.</summary>
    public static void SendMessages()
    {
        if (Game.CurrentUserClub is not { } club)
            return;
        club.BudgetAllocated(Home.IsOutsideOfTransferWindow, Home.CurrentTransferWindowEndDate);
        club.SendPlayerRetirementWarningMessages();
    }

    public void DeleteExpiredBids()
    {
        TransferBidManager.DeleteExpiredBids();
        LoanManager.DeleteExpiredBids();
    }

    /// <summary>Who has turned the user down, and what was refused him, counts no longer than a window and the months after it.</summary>
    private void ForgetQuarrels()
    {
        RefusedBidHistoryList.NewSeason();
        TransferBidManager.TransferBlackList.Clear();
    }

    private void ProcessAll(eLastDayPhase lastDayPhase, bool isLastDay)
    {
        LastDateTransfersProcessed = Today;
        ProcessAssociatedItems(isLastDay);
        if (lastDayPhase != eLastDayPhase.Late)
        {
            TransferListManager.ProcessManagedClubTransferListedPlayers();
            if (lastDayPhase == eLastDayPhase.Morning)
                OpenMarkets(isLastDay);
            if (Game.CurrentUserClub != null)
                TransferWindowHandler.CheckIfWindowChangingSoon(Home);
        }
        DeleteExpiredBids();
    }

    private void ProcessAssociatedItems(bool isLastDay)
    {
        PendingTransferList.Process();
        TransferBidManager.ProcessTransferBids(isLastDay);
        TransferBidManager.ProcessContractOffers();
        LoanManager.Process(isLastDay);
        Boosts.Process();
    }

    private void OpenMarkets(bool isLastDay)
    {
        FillSquadsWithoutTrade();
        foreach (short id in TransferWindowHandler.CreateShuffledAssociationList())
            if (Game.GetInstance().g_association[id].IsTransferWindowOpen)
                foreach (var league in Association.Leagues(id))
                    LeagueProcessTransfers(league, isLastDay);
    }

    /// <summary>Clubs that do not trade, as in leagues that nobody plays, would die out. They look after their squads once a month.</summary>
    private void FillSquadsWithoutTrade()
    {
        if (Today is not { DayOfWeek: DayOfWeek.Saturday, Day: <= DaysOfWeek })
            return;
        var game = Game.GetInstance();
        foreach (var club in game.g_ClubData.Values)
            if (IsClosed || !game.g_LeagueData.ContainsKey(club.LeagueID))
            {
                club.EnsureKeepers();
                club.SquadHealthCheck(null, false);
            }
    }

    /// <summary>All clubs of the country have a turn for each of its leagues. A club looks for players on one day of the week, and on the last day of the window.</summary>
    private void LeagueProcessTransfers(LeagueData league, bool isLastDay)
    {
        SellingClubs.BuildList(league);
        BigPlayers.TryProcess(league.AssociationID, SellingClubs.ClubIdList);
        SellingClubs.InsertManagedClubId();
        var buyers = ClubList.GetAllLeagueClubsAssocWillBuyPlayers(league.AssociationID, OneWeekAgo);
        var partners = Game.GetInstance().g_CountryData[league.AssociationID].internationalTransferAssociationPartners;
        if (!partners.Contains(league.AssociationID))
            partners.Add(league.AssociationID);
        int today = (int)Today.DayOfWeek;
        foreach (var club in buyers.ConvertAll(id => Game.clubData(id)!))
        {
            if (!club.IsClubActive)
                continue;
            if (club.squad.Count <= SmallSquad)
                UnattachedPlayerManager.GivePlayersToSmallSquads(club);
            if (today != club.ID % DaysOfWeek && !isLastDay)
                continue;
            SellingClubs.BuildList(club.League);
            club.profile.CalculateRequiredRatingBands(club);
            bool lacksKeeper = club.profile.RequiredBands!.NeedsKeeper(eRatingBanding._95_99);
            FindAndBidForSuitablePlayer(club, lacksKeeper ? AnyPosition : PlayerPosition.AnyOutField);
            LoanManager.MakeLoanBidsForClub(club);
        }
    }

    /// <summary>A letter that is taken back is no news.</summary>
    private static int NewestLetter() => Game.LastUserClub?.messages.Select(letter => letter.Id).DefaultIfEmpty().Max() ?? 0;
}
