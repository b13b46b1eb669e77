namespace Zor.Desktop;

/// <summary>Sorts a day of the football world into what the user follows.</summary>
public static class MatchdayGroups
{
    private const int SuperCup = 3;

    /// <summary>Leagues of the user's country, cups and continental matches by competition, his own league before all others and national teams after them.</summary>
    public static List<MatchdayGroup> Of(IEnumerable<Fixture> day, int country, int ownLeague)
    {
        List<MatchdayGroup> groups = [];
        // The list begins with something of the user's country or continent; small cups from elsewhere before it would only be in the way.
        var sorted = day.OrderBy(fixture => fixture.CompetitionID)
            .ThenBy(fixture => fixture.countryid)
            .ThenBy(fixture => fixture.competitiontype)
            .ToLookup(fixture => fixture.IsClubMode);
        var clubs = sorted[true].SkipWhile(fixture => !IsOpening(fixture, country)).Where(fixture => IsListed(fixture, country));
        foreach (var competition in clubs.Concat(sorted[false]).GroupBy(fixture => (fixture.competitiontype, fixture.CompetitionID)))
        {
            var group = new MatchdayGroup(
                (CompetitionType)competition.Key.competitiontype,
                competition.Key.CompetitionID,
                [.. competition]
            );
            bool isOwn = group.Type == CompetitionType.League && group.CompetitionID == ownLeague;
            groups.Insert(isOwn ? 0 : groups.Count, group);
        }
        return groups;
    }

    private static bool IsOpening(Fixture fixture, int country) =>
        fixture.countryid == country
        || (CompetitionType)fixture.competitiontype switch
        {
            CompetitionType.Continental or CompetitionType.PreSeasonComp => true,
            CompetitionType.Cup => CupData.GetCupData(fixture.CompetitionID)?.CupOrderIndex == SuperCup,
            _ => false,
        };

    private static bool IsListed(Fixture fixture, int country) =>
        fixture.countryid == country
        || (CompetitionType)fixture.competitiontype is CompetitionType.Cup or CompetitionType.Continental or CompetitionType.PreSeasonComp;
}
