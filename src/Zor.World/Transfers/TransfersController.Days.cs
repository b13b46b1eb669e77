namespace Zor.World;

/// <remarks>
/// Transfers, day by day. Their random numbers depend only on the career and the date, and do not affect those of the rest of the game.
/// </remarks>
public partial class TransfersController
{
    private const int DaysBetweenPurchases = 21;

    private const int SmallSquad = 22;
    private const PlayerPosition AnyPosition = PlayerPosition.GK | PlayerPosition.AnyOutField;
    private const int DaysOfWeek = 7;

    /// <summary>A club that has signed a player since this day does not buy yet. It is three weeks ago, in spite of the name.</summary>
    public static DateTime OneWeekAgo => Today.AddDays(-DaysBetweenPurchases);

    private List<Club>? activeClubs;

    /// <summary>The clubs that have found nobody to buy, by id, each with the time of its search and what it had then.</summary>
    private readonly Dictionary<short, (DateTime Time, int Squad, long Budget)> searchedInVain = [];

    /// <summary>The clubs that take part in today's transfers, sorted by id.</summary>
    public List<Club> ActiveClubList =>
        activeClubs ??= Game.GetInstance().g_ClubData.Values.Where(club => club.IsClubActive).OrderBy(club => club.ID).ToList();

    private static DateTime Today => Game.GetInstance().CurrentDate;

    private static Association Home => Game.CurrentUserClubAssociation;

    /// <summary>Runs the transfers of one day.</summary>
    /// <returns>Whether there is a new message for which the calendar should stop.</returns>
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
            // On the first day of a career another message already says this.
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

    /// <summary>Runs the last day of the user's transfer window, which has four rounds; false on other days.</summary>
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

    /// <summary>Continues a saved career, without opening or closing any transfer window.</summary>
    public void PostLoad()
    {
        LastDateTransfersProcessed = Today;
        TransferWindowHandler.SetupAssociationTransferWindows();
    }

    /// <summary>
    /// Prepares a transfer window: clubs count their squads, the best players of the year are listed, and some players begin to want a
    /// bigger club.
    /// </summary>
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

    /// <summary>Sends the first messages of a career.</summary>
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

    /// <summary>
    /// Clears the players who refuse to talk to the user, and the bids of his that were rejected. Both only last until the next transfer
    /// window.
    /// </summary>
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

    /// <summary>
    /// Fills the squads of clubs that do not take part in transfers, such as those of leagues that are not simulated. They would run out of
    /// players otherwise. Runs once a month.
    /// </summary>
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

    /// <summary>
    /// Lets clubs buy. All clubs of the country are called for each of its leagues, but each looks for players on one weekday only, and on
    /// the last day of the window. A club that finds nobody waits for an hour, or until its squad or its budget changes.
    /// </summary>
    private void LeagueProcessTransfers(LeagueData league, bool isLastDay)
    {
        SellingClubs.BuildList(league);
        BigPlayers.TryProcess(league.AssociationID, SellingClubs.ClubIdList);
        SellingClubs.InsertManagedClubId();
        var buyers = ClubList.GetAllLeagueClubsAssocWillBuyPlayers(league.AssociationID, OneWeekAgo);
        var partners = Game.GetInstance().g_CountryData[league.AssociationID].internationalTransferAssociationPartners;
        if (!partners.Contains(league.AssociationID))
            partners.Add(league.AssociationID);
        Game.GetInstance().DoForEach("purchases", buyers.ConvertAll(id => Game.clubData(id)!), club => LookForPlayers(club, isLastDay));
    }

    private void LookForPlayers(Club club, bool isLastDay)
    {
        if (!club.IsClubActive)
            return;
        if (club.squad.Count <= SmallSquad)
            UnattachedPlayerManager.GivePlayersToSmallSquads(club);
        if ((int)Today.DayOfWeek != club.ID % DaysOfWeek && !isLastDay)
            return;
        if (searchedInVain.TryGetValue(club.ID, out var search) && search == MeansOf(club))
            return;
        SellingClubs.BuildList(club.League);
        club.profile.CalculateRequiredRatingBands(club);
        bool lacksKeeper = club.profile.RequiredBands!.NeedsKeeper(eRatingBanding._95_99);
        int found = FindAndBidForSuitablePlayer(club, lacksKeeper ? AnyPosition : PlayerPosition.AnyOutField);
        LoanManager.MakeLoanBidsForClub(club);
        if (found == 0)
            searchedInVain[club.ID] = MeansOf(club);
    }

    private static (DateTime Time, int Squad, long Budget) MeansOf(Club club) => (Today, club.squad.Version, club.TransferBudget);

    /// <summary>The id of the newest message. A message that was deleted does not count.</summary>
    private static int NewestLetter() => Game.LastUserClub?.messages.Select(letter => letter.Id).DefaultIfEmpty().Max() ?? 0;
}
