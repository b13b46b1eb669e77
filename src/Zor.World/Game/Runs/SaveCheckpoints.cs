namespace Zor.World;

/// <summary>Saves a career now and then while it runs on unattended, and keeps copies of the last few days saved.</summary>
public sealed class SaveCheckpoints(Game game, CheckpointType type, int slot)
{
    private const int DaysOfAWeek = 7;

    /// <summary>The last days before a season's month, when the old one still stands.</summary>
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

    /// <summary>Asked after each day or so.</summary>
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
