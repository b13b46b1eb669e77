namespace Zor.World;

public partial class Association
{
    /// <summary>Whose clubs buy great players in the middle of a window.</summary>
    private static readonly int[] RichCountries = [EnglandID, SpainID, FranceID, GermanyID, ItalyID, ChinaID];

    public bool IsTransferWindowOpen => TransferWindowDates.EndDate != DateTime.MinValue;

    public bool IsOutsideOfTransferWindow => !IsTransferWindowOpen;

    public bool IsBigPlayerBidPeriod => TransferWindowDates.IsBigPlayerBidPeriod && RichCountries.Contains(ID);

    public bool IsPreSeasonWindow => TransferWindowDates.WindowId == eWhichTransferWindow.PreSeason;

    public bool IsFirstDayOfTransferWindow => TransferWindowDates.NextStartDate.Date == Game.GetInstance().CurrentDate.Date;

    public bool IsLastDayOfTransferWindow => TransferWindowDates.EndDate.Date == Game.GetInstance().CurrentDate.Date;

    public DateTime NextTransferWindowStartDate => TransferWindowDates.NextStartDate;

    public DateTime CurrentTransferWindowEndDate => TransferWindowDates.EndDate;

    /// <summary>The minimum date in a country without a window in the middle of the season.</summary>
    public DateTime MidSeasonTransferWindowDate => TransferWindowDates.MidSeasonTransferWindowDate;

    /// <summary>On the last day of a window the accounts of the association's clubs are closed.</summary>
    public void ProcessLastDayOfTransferWindow()
    {
        if (!IsLastDayOfTransferWindow)
            return;
        foreach (var club in Game.GetInstance().g_ClubData.Values)
            if (club.AssociationID == ID)
                club.transferTransactionsManager.PeriodEnded(club);
    }
}
