namespace Zor.Desktop;

/// <summary>The matches of one competition on one day.</summary>
public sealed record MatchdayGroup(CompetitionType Type, int CompetitionID, List<Fixture> Fixtures)
{
    /// <summary>Play-offs name their league first.</summary>
    public string Title =>
        Type == CompetitionType.RelegationPlayoff
            ? Translation.GetText("relegation-playoff-of-league", ("League", LeagueData.GetName(CompetitionID)))
            : Helpers.GetCompetitionName((int)Type, CompetitionID);

    public PictureRecipe? Mark => Looks.Competition(Type, CompetitionID);

    /// <summary>The name of the competition above its matches, as a list shows them.</summary>
    public IEnumerable<MatchLine> Lines =>
        Fixtures
            .OrderBy(fixture => fixture.Time)
            .Select(MatchLine.Of)
            .Prepend(new MatchLine(Title, Mark, Type == CompetitionType.League ? CompetitionID : 0));
}
