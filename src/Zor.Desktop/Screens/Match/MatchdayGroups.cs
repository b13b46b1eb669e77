namespace Zor.Desktop;

/// <summary>Selects from all matches of a day those that the user follows, and groups them by competition.</summary>
public static class MatchdayGroups
{
    /// <summary>
    /// The user's own league comes first, then his country's other leagues, cups and continental matches, and national teams last.
    /// </summary>
    public static List<MatchdayGroup> Of(IEnumerable<Fixture> day, int country, int ownLeague)
    {
        // Skips small foreign competitions at the beginning, so that the list starts with the user's country or continent.
        var sorted = day.OrderBy(fixture => fixture.CompetitionID)
            .ThenBy(fixture => fixture.countryid)
            .ThenBy(fixture => fixture.competitiontype)
            .ToLookup(fixture => fixture.IsClubMode);
        var clubs = sorted[true].SkipWhile(fixture => !IsOpening(fixture, country)).Where(fixture => IsListed(fixture, country));
        return
        [
            .. clubs
                .Concat(sorted[false])
                .GroupBy(fixture => (Type: (CompetitionType)fixture.competitiontype, fixture.CompetitionID))
                .Select(competition => new MatchdayGroup(competition.Key.Type, competition.Key.CompetitionID, [.. competition]))
                .OrderByDescending(group => group.Type == CompetitionType.League && group.CompetitionID == ownLeague),
        ];
    }

    private static bool IsOpening(Fixture fixture, int country) =>
        fixture.countryid == country
        || (CompetitionType)fixture.competitiontype switch
        {
            CompetitionType.Continental or CompetitionType.PreSeasonComp => true,
            CompetitionType.Cup => CupData.GetCupData(fixture.CompetitionID)?.IsSuperCup == true,
            _ => false,
        };

    private static bool IsListed(Fixture fixture, int country) =>
        fixture.countryid == country
        || (CompetitionType)fixture.competitiontype is CompetitionType.Cup or CompetitionType.Continental or CompetitionType.PreSeasonComp;
}
