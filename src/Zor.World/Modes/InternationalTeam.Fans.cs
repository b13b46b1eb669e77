namespace Zor.World;

/// <remarks>What the country thinks of its team.</remarks>
public partial class InternationalTeam
{
    /// <summary>Fans remember no more than these matches.</summary>
    private const int Remembered = 10,
        ShownForm = 6;

    private const int CalmFans = 50,
        ForAResult = 6,
        AgainstFavourites = 10,
        MostDevoted = 100;

    /// <summary>Its last results as letters, the newest last.</summary>
    public string Form => string.Concat(Played.TakeLast(ShownForm).Select(match => LetterOf(match.GetFixtureResultForTeam(AssociationID))));

    /// <summary>From 0 to 100. A win over a better team excites them most, a defeat by a worse one costs most.</summary>
    public int FanConfidence => Math.Clamp(CalmFans + Played.TakeLast(Remembered).Sum(Excitement), 0, MostDevoted);

    private IEnumerable<Fixture> Played =>
        Game.GetInstance()
            .g_season.Schedule.GetFixturesForInternationalTeam(AssociationID, includePastFixtures: true)
            .Where(match => match.IsPlayed);

    private int Excitement(Fixture match)
    {
        // Who is expected to get further is the stronger one.
        int edge =
            (Game.GetInternationalTeam(match.OpponentId(AssociationID))?.CurrentExpectation ?? CurrentExpectation) - CurrentExpectation;
        return match.GetFixtureResultForTeam(AssociationID) switch
        {
            Fixture.FixtureResult.Win => edge < 0 ? AgainstFavourites : ForAResult,
            Fixture.FixtureResult.Lose => edge > 0 ? -AgainstFavourites : -ForAResult,
            _ => 0,
        };
    }

    private static char LetterOf(Fixture.FixtureResult result) =>
        result switch
        {
            Fixture.FixtureResult.Win => 'W',
            Fixture.FixtureResult.Lose => 'L',
            _ => 'D',
        };
}
