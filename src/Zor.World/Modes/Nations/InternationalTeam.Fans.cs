namespace Zor.World;

/// <remarks>What the country thinks of its team.</remarks>
public partial class InternationalTeam
{
    private const int ShownForm = 6;

    private const int CalmFans = 50,
        ForAResult = 6,
        AgainstFavourites = 10,
        MostDevoted = 100;

    /// <summary>Before each match the mood of the fans moves towards calm, by one part in so many of the distance.</summary>
    private const int Forgets = 10;

    /// <summary>Its last results as letters, the newest last.</summary>
    public string Form => string.Concat(Played.TakeLast(ShownForm).Select(match => LetterOf(match.GetFixtureResultForTeam(AssociationID))));

    /// <summary>From 0 to 100.</summary>
    public int FanConfidence { get; set; } = CalmFans;

    /// <summary>A win over a better team excites the fans most, a defeat by a worse one costs most.</summary>
    public void CheerFor(Fixture match) =>
        FanConfidence = Math.Clamp(FanConfidence + (CalmFans - FanConfidence) / Forgets + Excitement(match), 0, MostDevoted);

    private IEnumerable<Fixture> Played =>
        Game.GetInstance()
            .g_season.Schedule.GetFixturesForInternationalTeam(AssociationID, includePastFixtures: true)
            .Where(match => match.IsPlayed);

    private int Excitement(Fixture match)
    {
        // The team that is expected to get further is the stronger one.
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
