namespace Zor.Desktop;

/// <summary>A line in a list of matches: the heading of a day or a competition, or a match below it.</summary>
public sealed record MatchLine(
    string Title,
    PictureRecipe? Mark = null,
    int LeagueID = 0,
    Fixture? Fixture = null,
    FixtureView? View = null
)
{
    public static MatchLine Of(Fixture fixture) => new("", Fixture: fixture, View: FixtureViews.Of(fixture, FixtureViews.OwnOf(fixture)));
}
