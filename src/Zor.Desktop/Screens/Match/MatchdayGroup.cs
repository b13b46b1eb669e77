namespace Zor.Desktop;

/// <summary>The matches of one competition on one day.</summary>
public sealed record MatchdayGroup(CompetitionType Type, int CompetitionID, List<Fixture> Fixtures)
{
    /// <summary>The name of the competition. For play-offs it begins with the league.</summary>
    public string Title =>
        Type == CompetitionType.RelegationPlayoff
            ? Translation.GetText("relegation-playoff-of-league", ("League", LeagueData.GetName(CompetitionID)))
            : Helpers.GetCompetitionName((int)Type, CompetitionID);

    public PictureRecipe? Mark => Looks.Competition(Type, CompetitionID);

    /// <summary>The lines of a list: the name of the competition and its matches.</summary>
    public IEnumerable<MatchLine> Lines =>
        Fixtures
            .OrderBy(fixture => fixture.Time)
            .Select(MatchLine.Of)
            .Prepend(new MatchLine(Title, Mark, Type == CompetitionType.League ? CompetitionID : 0));
}
