using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Ranks the players of a competition.</summary>
public static class CompetitionStats
{
    public static readonly IReadOnlyList<StatsViews> Views =
    [
        StatsViews.Goals,
        StatsViews.Assists,
        StatsViews.AvgPerform,
        StatsViews.DuV,
        StatsViews.Yellows,
        StatsViews.Reds,
    ];

    /// <summary>The figures of all who have played in a league this season, even if they have left it since.</summary>
    public static Dictionary<int, StatContainer> OfLeague(int leagueID) =>
        OfEverybody(player => player.HasCareerStats ? player.CareerStats.CurrentLeagueStats(leagueID) : null);

    /// <summary>Lists of a competition's best players this season.</summary>
    public static StatsSections Sections(
        Dictionary<int, StatContainer> all,
        CompetitionType type,
        int competition,
        int fewest,
        bool compact
    )
    {
        return new StatsSections(all, fewest, compact, unplayed: HasBegun() ? null : NotBegun());

        bool HasBegun() => Game.GetInstance().g_season.Schedule.Index.OfCompetition(type, competition).Any(match => match.IsPlayed);

        string NotBegun() => Translation.GetText("continental-not-begun", ("Name", Helpers.GetTitleName((int)type, competition)));
    }

    /// <summary>What the men of a club have done for it this season.</summary>
    public static Dictionary<int, StatContainer> OfClub(Club club) =>
        Of(club.squad.playerData, player => player.HasCareerStats ? player.CareerStats.GetCurrentSeasonStatsForClub(club.ID) : null);

    /// <summary>The figures of all who have played in a cup this season, even if they have left its clubs since.</summary>
    public static Dictionary<int, StatContainer> OfCup(Cup cup) =>
        OfEverybody(player => player.HasCareerStats ? player.CareerStats.GetCurrentCupStats(cup.CupDataID) : null);

    /// <summary>The same for a competition of clubs from several countries, or of national teams.</summary>
    public static Dictionary<int, StatContainer> OfCompetition(Competition competition)
    {
        if (competition.IsClubMode)
            return OfEverybody(player => player.HasCareerStats ? player.CareerStats.GetCurrentContinentalStats(competition.ID) : null);
        var caps = InternationalController.Instance.PlayerController.InternationalPlayers;
        return OfEverybody(player =>
            caps.GetValueOrDefault(player.Id)?.InternationalCareerStats.SeasonStats.TotalStatsForCompetitionStats(competition.ID)
        );
    }

    /// <summary>The best players by one figure. Players with the same value keep their order.</summary>
    /// <param name="fewestMatches">Players with no more matches than this have no average rating.</param>
    public static Dictionary<int, StatContainer> Best(
        IEnumerable<KeyValuePair<int, StatContainer>> all,
        StatsViews view,
        int count,
        int fewestMatches
    ) =>
        all.Select(entry => (entry, Value: ValueOf(entry.Value, view, fewestMatches)))
            .Where(player => player.Value > 0)
            .OrderByDescending(player => player.Value)
            .Take(count)
            .ToDictionary(player => player.entry.Key, player => player.entry.Value);

    public static TextKey TitleKey(StatsViews view) =>
        view switch
        {
            StatsViews.Goals => "goals",
            StatsViews.Assists => "assists",
            StatsViews.AvgPerform => "top-players",
            StatsViews.DuV => "playerinfo-manofmatch",
            StatsViews.Yellows => "yellow-cards",
            _ => "red-cards",
        };

    private static Dictionary<int, StatContainer> OfEverybody(Func<PlayerData, StatContainer?> statsOf) =>
        Of(Game.GetInstance().g_PlayerData.Values, statsOf);

    private static Dictionary<int, StatContainer> Of(IEnumerable<PlayerData> players, Func<PlayerData, StatContainer?> statsOf)
    {
        var all = new Dictionary<int, StatContainer>();
        foreach (var player in players)
            if (!all.ContainsKey(player.Id) && statsOf(player) is { TotalAppearances: > 0 } stats)
                all.Add(player.Id, stats);
        return all;
    }

    private static double ValueOf(StatContainer stats, StatsViews view, int fewestMatches) =>
        view switch
        {
            StatsViews.Goals => stats.GetStat(StatType.Goal),
            StatsViews.Assists => stats.GetStat(StatType.Assist),
            StatsViews.AvgPerform => stats.GetAveragePerformance(fewestMatches),
            StatsViews.DuV => stats.GetStat(StatType.ManOfTheMatch),
            StatsViews.Yellows => stats.GetStat(StatType.Yellows),
            _ => stats.GetStat(StatType.Reds),
        };
}
