namespace Zor.World;

/// <summary>
/// Checks that the winners of a title are still named years later: in the honours that the pages of past seasons show, and in the careers
/// of their players.
/// </summary>
public sealed class TitlesWatch(Game game, Action<FormattableString> find)
{
    /// <summary>How many players of a club are checked. They stand for all.</summary>
    private const int MenAsked = 3;

    public void Check(IEnumerable<SeasonOutcome> seasons, IEnumerable<TitleOutcome> titles)
    {
        foreach (var season in seasons)
        {
            foreach (var league in season.Leagues)
                Check(season.Season, CompetitionType.League, league.League, league.Champion);
            foreach (var cup in season.Cups)
                Check(season.Season, CompetitionType.Cup, cup.Cup, cup.Winner);
        }
        foreach (var title in titles)
            Check(title.Season, CompetitionType.Continental, title.Competition, title.Winner);
    }

    private void Check(string season, CompetitionType type, int competition, short winner)
    {
        var honours = type switch
        {
            CompetitionType.League => LeagueData.GetLeagueData(competition).Honours,
            CompetitionType.Cup => game.g_CupData[competition].Honours,
            _ => game.g_competitions[competition].Honours,
        };
        short named = honours.GetValueOrDefault(PastSeason.YearOf(season, type, competition));
        if (named != winner)
            find(
                $"{Name()} of {season} was won by {Club.GetName(winner, true, true)}, and its past names {Club.GetName(named, true, true)}"
            );
        int told = 0;
        foreach (var player in Club.GetPlayers(winner).playerData)
        {
            var past = PlayerSeason.AllOf(player).Find(one => one.Id == season);
            if (past?.Club.FirstOrDefault(IsTitle) is not { } entry)
                continue;
            if (!past.HasWon(entry))
                find($"{player.FullName} has won {Name()} of {season}, and his career does not say so");
            if (++told == MenAsked)
                return;
        }

        bool IsTitle(StatContainer entry) =>
            entry is { TotalAppearances: > 0 }
            && entry.ClubId == winner
            && entry.CompetitionStatsInfo.Type == type
            && entry.CompetitionStatsInfo.Id == competition;

        string Name() => Helpers.GetCompetitionName((int)type, competition);
    }
}
