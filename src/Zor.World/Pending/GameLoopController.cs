namespace Zor.World;

/// <summary>Stops the calendar when the user is needed.</summary>
[Pending("Pauses of the calendar: nothing stops it.")]
public static class GameLoopController
{
    public static void PauseGameLoopEndOfSeason(EndOfSeasonData endOfSeasonData) => DebugZor.Log($"The season {endOfSeasonData.SeasonID} is over.");
}
