namespace Zor.World;

/// <summary>Saves a career from time to time while it runs unattended, and keeps copies of the last few saves.</summary>
public sealed class SaveCheckpoints(Game game, CheckpointType type, int slot)
{
    private const int DaysOfAWeek = 7;

    /// <summary>How many days before a season's first month count as the end of the old season.</summary>
    private const int LastDays = 22;

    private DateTime lastSaved = game.CurrentDate;
    private bool savedThisSeason;

    private bool IsDue =>
        type switch
        {
            CheckpointType.Weekly => (game.CurrentDate - lastSaved).Days >= DaysOfAWeek,
            CheckpointType.Monthly => (game.CurrentDate.Year, game.CurrentDate.Month) != (lastSaved.Year, lastSaved.Month),
            _ => IsEndOfSeason && !savedThisSeason,
        };

    private bool IsEndOfSeason =>
        Association.GetTopDivision(Game.CurrentUserClubAssociationID) is { } league
        && game.CurrentDate.AddMonths(1).Month == league.SeasonOneStart
        && game.CurrentDate.Day >= LastDays;

    /// <summary>Called about once a day; saves if it is time.</summary>
    public void DoSaveCheckpoints()
    {
        bool isDue = IsDue;
        savedThisSeason = IsEndOfSeason;
        if (!isDue)
            return;
        lastSaved = game.CurrentDate;
        var (open, enabled) = (Save.CurrentSlot, Save.EnableSaveSnapshots);
        (Save.CurrentSlot, Save.EnableSaveSnapshots) = (slot, true);
        try
        {
            Save.SaveData(slot, showAnimation: false, firstSave: false);
        }
        finally
        {
            (Save.CurrentSlot, Save.EnableSaveSnapshots) = (open, enabled);
        }
    }
}
