namespace Zor.World;

/// <summary>Opens and closes the transfer windows of all countries.</summary>
public sealed class TransferWindowHandler
{
    private const int HoursOfDay = 24;

    /// <summary>The associations whose clubs take part in transfers. Their ids are those of the countries.</summary>
    public List<short> InternationalTransferAssociations { get; private set; } = [];

    public void SetupAssociationTransferWindows()
    {
        var game = Game.GetInstance();
        InternationalTransferAssociations = game
            .g_CountryData.Where(country => country.Value.Popular)
            .Select(country => (short)country.Key)
            .Order()
            .ToList();
        var rows = game.StaticTables.transferWindowTbl.GetItems().ToLookup(row => row.AssociationId);
        foreach (var (id, association) in game.g_association)
            association.TransferWindowDates.SetWindows(rows[id]);
    }

    /// <summary>Opens and closes windows. To be called each day before any transfer.</summary>
    public static void UpdateTransferWindows()
    {
        foreach (var (id, association) in Game.GetInstance().g_association)
            association.TransferWindowDates.Update((short)id);
    }

    /// <summary>The associations in the order in which their clubs may buy today.</summary>
    public List<short> CreateShuffledAssociationList()
    {
        UpdateTransferWindows();
        var order = new List<short>(InternationalTransferAssociations);
        order.Shuffle();
        return order;
    }

    /// <summary>A text that says how many hours are left on the last day of a window.</summary>
    public static string WordsOfLastDay =>
        Translation.GetText(
            "window-closes-tonight",
            ("Hours", (HoursOfDay - Game.GetInstance().CurrentDate.Hour).ToString(AppState.Culture))
        );

    /// <summary>Informs the user some days before a window opens or closes.</summary>
    public static void CheckIfWindowChangingSoon(Association association)
    {
        if (association.IsTransferWindowOpen)
            CheckIfWindowClosingSoon(association);
        else
            CheckIfWindowOpeningSoon(association);
    }

    private static void CheckIfWindowClosingSoon(Association association)
    {
        var end = association.CurrentTransferWindowEndDate;
        int wording = DaysUntil(end) switch
        {
            7 => 0,
            3 => 1,
            1 => 2,
            _ => -1,
        };
        if (wording == 0 && association.MidSeasonTransferWindowDate < Game.GetInstance().CurrentDate)
            NotificationController.TransferDeadlineApproaching();
        if (wording >= 0)
            MessageManager.TransferWindowClosingSoon(end, wording);
    }

    private static void CheckIfWindowOpeningSoon(Association association)
    {
        var start = association.NextTransferWindowStartDate;
        int wording = DaysUntil(start) switch
        {
            7 => 0,
            1 => 1,
            _ => -1,
        };
        if (wording >= 0)
            MessageManager.TransferWindowOpenSoon(start, wording);
    }

    /// <summary>The whole days until a date.</summary>
    private static int DaysUntil(DateTime date) => (date - Game.GetInstance().CurrentDate).Days;
}
