namespace Zor.World;

/// <remarks>
/// The sides and events of a played match may be stored in the history database alone. They are read from there when they are needed.
/// </remarks>
public partial class Fixture
{
    /// <summary>Whether the sides and events are only in the history database and must be read from there first.</summary>
    public bool IsOnlyStored => isPlayed && fixtureId >= 0 && fixtureClubs == null;

    public void RestoreFromSQL()
    {
        if (IsOnlyStored)
            SQLiteService.Current.fixtureTableManager.Restore([this]);
    }

    /// <summary>
    /// Removes the sides and events of a stored match from memory. Matches of the user's club keep them, as do matches whose result was not
    /// processed yet.
    /// </summary>
    public void ClearSQL()
    {
        if (!isPlayed || !isProcessed || fixtureId < 0 || IsForSpecificTeam(Game.GetCurrentUserClubID()))
            return;
        fixtureClubs = null;
        CreateEventLists();
    }
}
