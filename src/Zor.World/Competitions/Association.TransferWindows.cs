namespace Zor.World;

public partial class Association
{
    /// <summary>Whose clubs buy great players in the middle of a window.</summary>
    private static readonly int[] RichCountries = [EnglandID, SpainID, FranceID, GermanyID, ItalyID, ChinaID];

    public bool IsTransferWindowOpen => TransferWindowDates is { } window && window.EndDate != DateTime.MinValue;

    public bool IsBigPlayerBidPeriod => TransferWindowDates is { IsBigPlayerBidPeriod: true } && RichCountries.Contains(ID);

    /// <summary>The name is older than the rule: the middle of a window counts, in every country.</summary>
    public bool IsOutsideOfTransferWindow => TransferWindowDates is { IsBigPlayerBidPeriod: true };

    public bool IsPreSeasonWindow => TransferWindowDates is { IsPreSeason: true };

    public bool IsFirstDayOfTransferWindow => TransferWindowDates is { } window && window.NextStartDate.Date == Game.GetInstance().CurrentDate.Date;

    public bool IsLastDayOfTransferWindow => TransferWindowDates is { } window && window.EndDate.Date == Game.GetInstance().CurrentDate.Date;

    public DateTime NextTransferWindowStartDate => TransferWindowDates?.NextStartDate ?? DateTime.MinValue;

    public DateTime CurrentTransferWindowEndDate => TransferWindowDates?.EndDate ?? DateTime.MinValue;

    /// <summary>The minimum date in a country without a window in the middle of the season.</summary>
    public DateTime MidSeasonTransferWindowDate => TransferWindowDates?.MidSeasonTransferWindowDate ?? DateTime.MinValue;

    public List<DateTime> LoanEndDates => TransferWindowDates?.ValidLoanEndDates(ID) ?? [];

    public void SetIsTransferWindowOpen() => isTransferWindowOpen = !IsOutsideOfTransferWindow;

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
