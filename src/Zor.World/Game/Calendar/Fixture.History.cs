namespace Zor.World;

/// <remarks>Sides and events of a played match are in memory or in the history, and come back when somebody asks for them.</remarks>
public partial class Fixture
{
    /// <summary>Whether sides and events have to be read before anybody can look at them.</summary>
    public bool IsOnlyStored => isPlayed && fixtureId >= 0 && fixtureClubs == null;

    public void RestoreFromSQL()
    {
        if (IsOnlyStored)
            SQLiteService.Current.fixtureTableManager.Restore([this]);
    }

    /// <summary>Takes the sides and events of a stored match out of memory, but for those of the user's club and those that the world has still to hear of.</summary>
    public void ClearSQL()
    {
        if (!isPlayed || !isProcessed || fixtureId < 0 || IsForSpecificTeam(Game.GetCurrentUserClubID()))
            return;
        fixtureClubs = null;
        CreateEventLists();
    }
}
