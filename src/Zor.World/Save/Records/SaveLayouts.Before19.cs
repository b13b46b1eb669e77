namespace Zor.World;

/// <remarks>Files before version 19 have some values of records in separate lists after the records.</remarks>
internal static partial class SaveLayouts
{
    private static Game Open => Game.GetInstance();

    private static TransfersController Market => Open.transfersControllerInstance;

    private static IEnumerable<Fixture> Played() =>
        Open.g_season.Schedule.schedule.SelectMany(set => set.Fixtures).Where(fixture => fixture.isPlayed);

    private static void GiveManagersTheirColours(List<RGYBCode> colours)
    {
        foreach (var (manager, colour) in Open.g_ManagerController.g_ManagerData.Values.Zip(colours))
            manager.RGYBCode = colour;
    }

    private static void GivePlayersTheirPreviousClubs(Dictionary<int, List<short>> clubs)
    {
        foreach (var (id, left) in clubs)
            Open.g_PlayerData[id].PreviousClubs = left;
    }

    /// <param name="places">The indexes of these matches among all played ones.</param>
    private static void LeaveMatchesUnprocessed(List<int> places)
    {
        foreach (var (place, match) in Played().Index())
            match.isProcessed = !places.Contains(place);
    }

    private static void GiveCountriesTheirWindows(Dictionary<int, AssociationTransferWindow> windows)
    {
        foreach (var (id, window) in windows)
            Open.g_association[id].TransferWindowDates = window;
    }

    private static void GiveScoutsTheirNames(List<string> names)
    {
        foreach (var (scout, name) in Open.g_scoutManager.g_Scouts.Values.Zip(names))
            scout.Name = name;
    }

    private static void GivePlayersTheirWorries(Dictionary<int, GameDaysElapsedShort> days)
    {
        foreach (var (id, day) in days)
            Game.LastUserClub!.PlayerStatus[id].Concerns.PlayerGameTime.LastLevelChange = day;
    }
}
