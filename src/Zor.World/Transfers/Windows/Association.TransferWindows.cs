namespace Zor.World;

public partial class Association
{
    /// <summary>Countries whose clubs buy the best players in the middle of a window.</summary>
    private static readonly int[] RichCountries = [EnglandID, SpainID, FranceID, GermanyID, ItalyID, ChinaID];

    public bool IsTransferWindowOpen => TransferWindowDates.EndDate != DateTime.MinValue;

    /// <summary>
    /// Whether clubs may still ask for loans. On the morning after its last day, a window counts as open until everything is done that was
    /// agreed in it.
    /// </summary>
    public bool TakesLoans => IsTransferWindowOpen && Game.GetInstance().CurrentDate <= TransferWindowDates.EndDate;

    public bool IsOutsideOfTransferWindow => !IsTransferWindowOpen;

    public bool IsBigPlayerBidPeriod => TransferWindowDates.IsBigPlayerBidPeriod && RichCountries.Contains(ID);

    public bool IsPreSeasonWindow => TransferWindowDates.WindowId == eWhichTransferWindow.PreSeason;

    public bool IsFirstDayOfTransferWindow => TransferWindowDates.NextStartDate.Date == Game.GetInstance().CurrentDate.Date;

    public bool IsLastDayOfTransferWindow => TransferWindowDates.EndDate.Date == Game.GetInstance().CurrentDate.Date;

    public DateTime NextTransferWindowStartDate => TransferWindowDates.NextStartDate;

    /// <summary>When a player of another club comes who signs today.</summary>
    public DateTime NextArrival => IsTransferWindowOpen ? Game.GetInstance().CurrentDate : NextTransferWindowStartDate;

    public DateTime CurrentTransferWindowEndDate => TransferWindowDates.EndDate;

    /// <summary>The first day of the window in the middle of the season; the minimum date in a country without one.</summary>
    public DateTime MidSeasonTransferWindowDate => TransferWindowDates.MidSeasonTransferWindowDate;

    /// <summary>Closes the transfer accounts of the association's clubs on the last day of a window.</summary>
    public void ProcessLastDayOfTransferWindow()
    {
        if (!IsLastDayOfTransferWindow)
            return;
        foreach (var club in Game.GetInstance().g_ClubData.Values)
            if (club.AssociationID == ID)
                club.transferTransactionsManager.PeriodEnded(club);
    }
}
