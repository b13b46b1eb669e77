namespace Zor.World;

public sealed partial class ManagedClub
{
    /// <summary>The association that counts while the user has no club.</summary>
    private const short AssociationWithoutClub = 2;

    public static event Action? OnCashBalanceChanged;

    public static event Action? OnManageNewClub;

    public static void CashBalanceChanged() => OnCashBalanceChanged?.Invoke();

    /// <summary>Puts the user in charge of a club. The steps draw random numbers, so their order matters.</summary>
    /// <param name="playerSquad">Null for the club's own squad.</param>
    /// <param name="takeover">Whether he comes from another club, and not from the start of a career.</param>
    public void Init(short clubID, PlayerSquad? playerSquad, bool takeover)
    {
        Settings.DeleteKey("spotlightseed");
        Settings.DeleteKey("spotlightseedYouth");
        PlayerStatus = [];
        if (clubID == 0)
        {
            ClubID = 0;
            AssociationID = AssociationWithoutClub;
            Balance = 0;
            StartBalance = 0;
            return;
        }
        ClubID = clubID;
        var club = Club;
        AssociationID = club.AssociationID;
        InitPlayers(playerSquad ?? club.squad);
        InitTactics(club);
        InitMoney(club, takeover);
        ExpectPlace();
        var game = Game.GetInstance();
        game.g_matchday_nextfix = null;
        game.Matchday.FlowPosition = FlowPosition.Off;
        if (takeover)
            TakeOver();
        OnManageNewClub?.Invoke();
    }

    /// <summary>Clears what belonged to the user's last club, such as its sponsor and its prize money.</summary>
    public void TakeJobOffer()
    {
        PlayerOfTheYearId = 0;
        CurrentSponsor = new Sponsor();
        AvailableSponsors = [];
        DateSponsorTaken = DateTime.MinValue;
        NextSponsorPayment = DateTime.MinValue;
        DomesticCupPrizeMoney = [];
        ContinentalCupPrizeMoney = [];
        HearSponsors();
    }

    /// <summary>The best 25 players become the first team, and a user who is a good negotiator pays lower wages.</summary>
    private void InitPlayers(PlayerSquad squad)
    {
        foreach (var (place, player) in squad.playerData.Index())
        {
            PlayerStatusInfo.Init(PlayerStatus, player, (byte)(place + 1), false);
            // The user hears such concerns from the players themselves. What they told his predecessor no longer counts.
            player.Concerns.PlayerForm.Reset();
            player.Concerns.ContractSquadStatus.Reset();
            player.Contract.Wage = (int)
                UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.WageNegotiator, player.Contract.Wage);
        }
        var best = squad.GetPlayersAsSortableListStatic().Sort(CustomSort.SortByRatingQuickOnlyDesc);
        foreach (int id in best.Take(Constants.NumFirstTeamPlayers))
            PlayerStatus[id].firstTeam = true;
    }

    private void InitMoney(Club club, bool takeover)
    {
        BalanceSheet = [new BalanceSheet { Date = Game.GetInstance().CurrentDate }];
        CurrentBalanceSheet = 0;
        StartWages = club.Wages;
        StartFifteenth = club.FifteenthRating;
        BalanceLog = [];
        SetExpectedIncome(club);
        StartBalance = Economy.CalcStartBalance(club);
        // Over the years, some clubs come to pay more than they can. The user may have read their contracts before he signed, so no player
        // earns less because of that: the owners add what the year will cost him.
        if (takeover)
            StartBalance = Math.Max(StartBalance, ClubOutlook.Of(club).Need);
        Balance = StartBalance;
    }

    private void TakeOver()
    {
        Player.RestartContractWarnings();
        // The next transfer window, before which nobody says that he retires, may only open when these men have gone.
        Club.profile.Update(Club, setOriginalRatings: false);
        CreatePlayerContractWarnings();
        MessageManager.NewAppointment(ClubID, (int)Balance);
        var loanedOut = TransfersController.GetInstance().LoanManager.ReturnManager.LoanedOutByClub(ClubID);
        if (loanedOut.Count > 0)
            MessageManager.LoanedOutPlayers(loanedOut);
        SendPlayerRetirementWarningMessages();
        Balance = Math.Max(Balance, 0);
    }

    /// <summary>Sets the place that the club's present strength promises.</summary>
    public void ExpectPlace() => expectedLeaguePos = (byte)(Club.PredictedLeaguePosition + 1);

    /// <summary>Sets what the club earns at its present strength.</summary>
    public void SetExpectedIncome(Club club)
    {
        LeagueEconomy = new LeagueEconomy(ClubID);
        TicketPrice = Economy.CalcClubTicketPrice(club, true);
        Attendance = Economy.CalcClubAttendance(club, true);
        TvMoney = Economy.CalcWeeklyTvMoney(club, true);
    }
}
