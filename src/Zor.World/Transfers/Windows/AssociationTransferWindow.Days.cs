namespace Zor.World;

/// <remarks>Opening and closing windows. That happens in the first hour of a day in which transfers run.</remarks>
public partial class AssociationTransferWindow
{
    /// <summary>The last minute of the window that includes today; the minimum date outside of windows.</summary>
    public DateTime CalculateCurrentTransferWindowEndDate
    {
        get
        {
            var today = Game.GetInstance().CurrentDate;
            return TransferWindows.Find(window => window.Contains(today))?.LastMinute(today) ?? DateTime.MinValue;
        }
    }

    public DateTime CalculateNextTransferWindowDate => NextTransferWindowStartDate(Game.GetInstance().CurrentDate);

    public void SetWindows(IEnumerable<TransferWindowRec> rows)
    {
        TransferWindows = rows.Select(row => new TransferWindow(row)).ToList();
        SortWindowsOrder();
    }

    public void SortWindowsOrder()
    {
        if (TransferWindows.Count > 1 && TransferWindows[1].startMonth < TransferWindows[0].startMonth)
            (TransferWindows[0], TransferWindows[1]) = (TransferWindows[1], TransferWindows[0]);
    }

    public void Update(short assocId)
    {
        var today = Game.GetInstance().CurrentDate;
        bool isOwn = assocId == Game.CurrentUserClubAssociationID;
        if (EndDate == DateTime.MinValue)
        {
            StartDate = NextStartDate;
            if (today < StartDate)
                return;
            EndDate = CalculateCurrentTransferWindowEndDate;
            NextStartDate = CalculateNextTransferWindowDate;
            StartDate = TimeDateHelpers.GetStartOfMonth(today);
            if (isOwn)
                NotificationController.TransferWindowOpened();
        }
        else if (today >= EndDate)
        {
            if (isOwn)
                NotificationController.TransferWindowShut();
            ChosenCountriesManager.InitLeagueFinances(assocId);
            EndDate = CalculateCurrentTransferWindowEndDate;
            NextStartDate = CalculateNextTransferWindowDate;
            StartDate = DateTime.MinValue;
        }
    }
}
