namespace Zor.World;

public sealed partial class ManagedClub
{
    private const int FirstGameNotification = 302;
    private const int HoursToNotification = 6;

    /// <summary>On the days for such warnings, tells the user whose contracts end next.</summary>
    /// <returns>Whether the calendar stops for it: only the last time, when they leave within a week.</returns>
    public bool CreatePlayerContractWarnings()
    {
        var today = Game.GetInstance().CurrentDate.Date;
        if (today != Player.NextContractExpiryWarningDate.Date)
            return false;
        var expiry = Player.GetNextContractExpiryDate(null).Date;
        // On the day that a transfer window opens, those who retire only say so after this letter.
        bool isRetirementDay = Club.Association.IsFirstDayOfTransferWindow;
        // Players who retire or have signed elsewhere need no new contract, and a borrowed player gets his from his own club.
        var ending = Club.GetPlayerIds(true)
            .FindAll(id =>
                Game.playerData(id) is { IsOwnedByManagedClub: true, IsRetiring: false, PendingTransferExists: false } player
                && player.Contract.ExpiryDate.Date == expiry
                && !(isRetirementDay && TransferProfile.PlaysLastSeason(player, Club))
            );
        if (ending.Count > 0)
            MessageManager.ContractExpiry(ending);
        return ending.Count > 0 && today >= expiry.AddDays(-Player.DaysOfLastWarning);
    }

    /// <summary>The players who have decided that this is their last season.</summary>
    public List<int> RetiringPlayers =>
        Club.squad.players.FindAll(id => PlayerStatus.TryGetValue(id, out var status) && status.RetirementWarned);

    /// <summary>Tells the user which players will retire. A player who has agreed to join another club tells that club instead.</summary>
    /// <param name="known">The players whose retirement the user already knows of.</param>
    public void SendPlayerRetirementWarningMessages(params List<int> known)
    {
        var retiring = RetiringPlayers.Except(known).Where(id => !Game.playerData(id).PendingTransferExists).ToList();
        if (retiring.Count > 0)
            MessageManager.PlayerRetiringSoon(retiring);
    }

    /// <summary>Removes the news of rejected bids for a player once he has moved.</summary>
    public void RemoveTransferRejectionMessagesForPlayer(PlayerData playerData) =>
        newsMessages.RemoveAll(news =>
            news.TemplateID == MessageID.Unmanaged_Transfer_Bid_Rejected && news.Player.PlayerId == playerData.Id
        );

    public void RemoveLastOpponentScoutMessages() => messages.RemoveAll(message => message.TemplateID == MessageID.Scout_Next_Opposition);

    public void PostMatch(Fixture fixture)
    {
        RandomEvent.ClearOldMessages();
        RemoveLastOpponentScoutMessages();
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.PostMatch);
        EventSystemController.UpdateMatchSpecificEvents(fixture);
        InternationalManagementAdvisoryMessage();
        PlayerConcernsScheduler.Instance.AskAfterMatch(ClubID);
    }

    /// <summary>After the first league match of a season, the user reads that countries look for managers too.</summary>
    public void InternationalManagementAdvisoryMessage()
    {
        var today = Game.GetInstance().CurrentDate;
        if (Club.GetFirstLeagueFixtureDate().Date != today.Date)
            return;
        MessageManager.InternationalManagementFirstAdvisory();
        MessageManager.WorldCupPointToProveNews(today);
    }

    /// <summary>After the first match of a season, another reminder to play replaces those from the start of the season.</summary>
    public void FirstGameNotifications()
    {
        if (Club.NumberOfGamesPlayedThisSeason != 1)
            return;
        NotificationController.CancelNotificationByType(201);
        NotificationController.CancelNotificationByType(301);
        NotificationController.ScheduleNotification(
            TimeSpan.FromHours(HoursToNotification),
            Constants.GameNameLong,
            Translation.GetText("push-notification-transfer-window-open-2"),
            FirstGameNotification
        );
    }

    /// <summary>Tells the user what the board gives him for a transfer window.</summary>
    public void BudgetAllocated(bool isAssociationsOutsideOfTransferWindow, DateTime currentTransferWindowEndDate)
    {
        // Most of them were sold in the weeks before the season.
        int seasonTickets = Economy.CalcSeasonTicketSales(Club);
        if (!Season.IsFirstSeason(Game.GetInstance().g_season.SeasonID, -1))
            MessageManager.BudgetAllocatedForSeason(
                currentTransferWindowEndDate,
                TvMoney,
                seasonTickets,
                currentTransferWindowEndDate,
                isAssociationsOutsideOfTransferWindow ? 1 : 0,
                // The only page of new books holds the tax on the last season's profit.
                BalanceSheet is [var first]
                    ? (int)first.Administration
                    : 0
            );
        else if (UserManagerProfileController.UserHasTrait(ManagerTraitArea.StartingBalance))
            MessageManager.TraitBudgetAllocated(TvMoney, seasonTickets);
    }
}
