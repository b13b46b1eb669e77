namespace Zor.Desktop;

/// <summary>A line in the career of a player: a season with its sum, and below it a competition, a club, a move or an award.</summary>
/// <param name="Depth">0 for a season, 1 for what belongs to it, 2 for a club within a competition.</param>
/// <param name="Note">Shown where a line has no figures.</param>
public sealed record CareerLine(string Text, PictureRecipe? Mark, int Depth, StatContainer? Figures = null, string Note = "")
{
    /// <summary>The id of the line that sums up all seasons.</summary>
    public const string WholeCareer = "";

    /// <summary>The season whose lines a press shows or hides.</summary>
    public string? Season { get; init; }

    /// <summary>The club that a press opens.</summary>
    public int ClubID { get; init; }

    /// <summary>The competition whose winners a press shows.</summary>
    public CompetitionStatsInfo? Competition { get; init; }

    public bool IsOpen { get; init; }

    public bool IsTitle { get; init; }

    /// <summary>The line of a season and, if it is open, the lines below it.</summary>
    public static IEnumerable<CareerLine> Of(PlayerSeason season, bool isOpen, StatsSet set)
    {
        // In the order in which he came to them.
        List<short> clubs = [.. season.Club.Where(entry => entry.TotalAppearances > 0).Select(entry => entry.ClubId).Distinct()];
        yield return new(
            season.Id,
            clubs.Count > 0 ? new BadgeRecipe(Looks.Club(clubs[^1])) : null,
            0,
            // The detailed figures exist only for clubs, not for national teams.
            set == StatsSet.General
                ? season.Total
                : StatContainer.SumOf(season.Club),
            season.Total.TotalAppearances > 0
                ? Written.List(clubs.Select(club => Club.GetName(club, false, false)))
                : Translation.GetText("no-matches-season")
        )
        {
            Season = season.Id,
            IsOpen = isOpen,
        };
        if (!isOpen)
            yield break;
        bool hasClubs = clubs.Count > 1;
        foreach (
            var competition in season
                .Club.Where(entry => entry.TotalAppearances > 0)
                .OrderBy(entry => entry.CompetitionStatsInfo.Type)
                .GroupBy(entry => (entry.CompetitionStatsInfo.Type, entry.CompetitionStatsInfo.Id))
        )
        {
            yield return OfCompetition([.. competition], competition.Any(season.HasWon));
            // The club that he joined last comes first.
            if (hasClubs)
                foreach (var entry in competition.Reverse())
                    yield return new(Club.GetName(entry.ClubId, false, false), new BadgeRecipe(Looks.Club(entry.ClubId)), 2, entry)
                    {
                        ClubID = entry.ClubId,
                    };
        }
        if (set != StatsSet.General)
            yield break;
        foreach (var entry in season.Country)
            yield return OfCompetition([entry], season.HasWon(entry));
        foreach (var move in season.Moves)
            yield return OfMove(move);
        foreach (var award in season.Awards.Where(award => Awards.GetAwardName(award.awardType) != ""))
            yield return new(Awards.GetAwardName(award.awardType), null, 1, Note: Occasion(award)) { IsTitle = true };
    }

    /// <summary>The total of all seasons and, if it is open, that of each competition.</summary>
    public static IEnumerable<CareerLine> OfAll(IReadOnlyList<PlayerSeason> seasons, bool isOpen)
    {
        yield return new(Translation.GetText("career-total"), null, 0, StatContainer.SumOf(seasons.Select(season => season.Total)))
        {
            Season = WholeCareer,
            IsOpen = isOpen,
        };
        if (!isOpen)
            yield break;
        foreach (
            var competition in seasons
                .SelectMany(season => season.Club.Concat(season.Country), (season, entry) => (Season: season, Entry: entry))
                .Where(part => part.Entry.TotalAppearances > 0)
                .GroupBy(part => (part.Entry.CompetitionStatsInfo.Type, part.Entry.CompetitionStatsInfo.Id))
                // His country comes after his clubs, as in each season.
                .OrderBy(competition => competition.Key.Type <= CompetitionType.International)
                .ThenBy(competition => competition.Key.Type)
        )
            yield return OfCompetition(
                [.. competition.Select(part => part.Entry)],
                competition.Any(part => part.Season.HasWon(part.Entry))
            );
    }

    public static string NameOf(CompetitionStatsInfo competition) => Helpers.GetTitleName((int)competition.Type, competition.Id);

    private static CareerLine OfCompetition(List<StatContainer> entries, bool isWon)
    {
        var (type, id) = (entries[0].CompetitionStatsInfo.Type, entries[0].CompetitionStatsInfo.Id);
        var kind = type switch
        {
            CompetitionType.League => ImageType.League,
            CompetitionType.Cup => ImageType.Cup,
            CompetitionType.International => ImageType.InternationalCup,
            _ => ImageType.ContiComp,
        };
        return new(NameOf(entries[0].CompetitionStatsInfo), Looks.Of(kind, id), 1, StatContainer.SumOf(entries))
        {
            IsTitle = isWon,
            Competition = entries[0].CompetitionStatsInfo,
        };
    }

    private static CareerLine OfMove(Transfer move)
    {
        string to = move.ClubBidFromId > 0 ? Club.GetName(move.ClubBidFromId, false, false) : Translation.GetText("free-agent"),
            from = move.ClubBidToId > 0 ? Club.GetName(move.ClubBidToId, false, false) : Translation.GetText("free-agent"),
            price = move.Type switch
            {
                eType.Retired => Translation.GetText("retired"),
                eType.Loan => Translation.GetText("loan"),
                _ when move.Amount == 0 => Translation.GetText("free-move"),
                _ => MonetaryHelpers.GetValueTextPrecise(move.Amount, true),
            };
        return new(
            move.Type == eType.Retired ? from : $"{from} → {to}",
            move.ClubBidFromId > 0 ? new BadgeRecipe(Looks.Club(move.ClubBidFromId)) : null,
            1,
            Note: Written.List([TimeDateHelpers.FormatShortDateForVersion(move.Date), price])
        )
        {
            ClubID = Math.Max((int)move.ClubBidFromId, 0),
        };
    }

    private static string Occasion(PlayerAwardContainer award)
    {
        string place =
            award.awardType is AwardType.WorldPlayerYear or AwardType.WorldGKYear or AwardType.Goal50 or AwardType.ZoZeU19
                ? Translation.GetText("award-of-world")
            : award.compType == 0 ? Club.GetName(award.clubId, false, false)
            : Helpers.GetCompetitionName(award.compType, award.compId);
        return award.awardType is AwardType.ClubPlayerMonth or AwardType.LeaguePlayerMonth or AwardType.LeagueTeamMonth
            ? Written.List([place, TimeDateHelpers.GetFullMonthName(award.month)])
            : place;
    }
}
