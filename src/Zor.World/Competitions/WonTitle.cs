namespace Zor.World;

/// <summary>A competition that a club or a country has won, and the years in which it did.</summary>
public sealed record WonTitle(CompetitionType Type, int CompetitionID, string Name, IReadOnlyList<short> Years)
{
    /// <summary>The titles of a club, those of its league first.</summary>
    public static List<WonTitle> OfClub(short clubID)
    {
        var game = Game.GetInstance();
        return
        [
            .. game.g_LeagueData.SelectMany(league =>
                In(CompetitionType.League, league.Key, league.Value.Name, league.Value.Honours, clubID)
            ),
            .. game.g_CupData.SelectMany(cup => In(CompetitionType.Cup, cup.Key, cup.Value.Name, cup.Value.Honours, clubID)),
            .. game
                .g_competitions.Values.Where(competition => competition is { IsClubMode: true, IsOfOneCountry: false })
                .SelectMany(competition =>
                    In(CompetitionType.Continental, competition.ID, competition.Name ?? "", competition.Honours, clubID)
                ),
        ];
    }

    public static List<WonTitle> OfCountry(short countryID) =>
        [
            .. Game.GetInstance()
                .g_competitions.Values.Where(competition => competition.IsInternationalMode)
                .SelectMany(competition =>
                    In(CompetitionType.International, competition.ID, competition.PackName, competition.Honours, countryID)
                ),
        ];

    /// <summary>The title with its years, newest first, or nothing if it was never won.</summary>
    private static IEnumerable<WonTitle> In(
        CompetitionType type,
        int competitionID,
        string name,
        IEnumerable<KeyValuePair<short, short>> honours,
        short winner
    )
    {
        List<short> years = [.. honours.Where(entry => entry.Value == winner).Select(entry => entry.Key).OrderDescending()];
        if (years.Count > 0)
            yield return new(type, competitionID, name, years);
    }
}
