/*
 * Puts a search under way and some reports into the open career, so that there is scouting to
 * show. Send and Report each look through the store first and stop when it already holds a search
 * of their kind, so neither piles up more on a career that has one.
 */
namespace Zor.Desktop;

/// <summary>Gives the scouts of the sample career something to do.</summary>
public static class SampleScouts
{
    private static ScoutManager Store => Game.GetInstance().g_scoutManager;

    /// <summary>A scout who can be sent out.</summary>
    public static Scout AtHome => World.Scouting.GetAvailableScout()!;

    /// <summary>Sends one scout away for a few days.</summary>
    public static void Send()
    {
        World.Scouting.Init();
        if (Store.g_ScoutingSearch.Exists(search => search.IsRunning))
            return;
        AtHome.CreateCountryScoutReport(
            new ScoutingOptions
            {
                positions = [PlayerPosition.DC, PlayerPosition.DR],
                age = [18, 25],
                value = [500_000, 20_000_000],
                country = [Association.NetherlandsID],
            }
        );
        // Moves the start of the store's last search back by four days: with 6 March as the
        // current date it becomes 2 March.
        Store.g_lastScoutSearch.datestart = Game.GetInstance().CurrentDate.AddDays(-4);
    }

    /// <summary>Adds two finished reports.</summary>
    public static void Report()
    {
        if (Store.g_ScoutingSearch.Exists(search => search.IsReport))
            return;
        foreach (
            PlayerPosition[] line in new[]
            {
                new[] { PlayerPosition.DC, PlayerPosition.DL, PlayerPosition.DR },
                [PlayerPosition.MC, PlayerPosition.AMC],
                [PlayerPosition.FC, PlayerPosition.FL],
            }
        )
        {
            // Asked for anew for each of the three groups of positions, because the scout of the
            // previous pass may no longer be available.
            var scout = AtHome;
            scout.CreateCountryScoutReport(new ScoutingOptions { positions = [.. line], age = [17, 27] });
            scout.ProcessAssignment();
        }
    }
}
