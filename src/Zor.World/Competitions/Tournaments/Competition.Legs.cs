namespace Zor.World;

/// <remarks>The place of a match in its competition.</remarks>
public partial class Competition
{
    private const int PlayoffTurn = 3;

    public ContinentalCompStatus GetFixtureCompStage(Fixture fixture)
    {
        if (Holds(Cup.Turn, fixture))
            return ContinentalCompStatus.CupStage;
        return Holds(Qualifiers.Turn, fixture) ? ContinentalCompStatus.Qualifiers : ContinentalCompStatus.GroupStage;
    }

    public bool IsFixtureFinal(Fixture fixture) => Cup.Turn is [.., { Fixture: [var final] }] && final == fixture;

    /// <summary>The first leg of the match's tie, and whether the tie needs penalties or is decided by away goals.</summary>
    public static ContinentalSecondLegDetails IsContinentalSecondLeg(Fixture fixture)
    {
        var details = new ContinentalSecondLegDetails();
        if (
            !Game.GetInstance().g_competitions.TryGetValue(fixture.CompetitionID, out var competition)
            || competition.TurnsOfStage(fixture) is not { } turns
        )
            return details;
        if (turns == competition.Cup.Turn && competition.Cup.InCup.Count is 1 or 2 && Holds(turns.TakeLast(1), fixture))
        {
            details.penaltiesRequired = fixture.homeScore == fixture.awayScore;
            return details;
        }
        int turn = turns.FindLastIndex(one =>
            one.Fixture.Exists(other => other.HomeTeamID == fixture.HomeTeamID && other.AwayTeamID == fixture.AwayTeamID)
        );
        if (turn < 0 || turn % 2 == 0)
            return details;
        details.isSecondLeg = true;
        details.firstLegFix = turns[turn - 1].Fixture.Find(other => other.HomeTeamID == fixture.AwayTeamID);
        if (
            details.firstLegFix is { } first
            && fixture.IsPlayed
            && first.awayScore + fixture.homeScore == first.homeScore + fixture.awayScore
        )
        {
            details.penaltiesRequired = first.homeScore == first.awayScore;
            details.awayGoalWin = !details.penaltiesRequired;
        }
        return details;
    }

    /// <summary>The turns of the present stage, among which a second leg can be; null when the stage has none.</summary>
    private List<Turn>? TurnsOfStage(Fixture fixture) =>
        Status switch
        {
            _ when IsBeforeGroups => Qualifiers.Turn,
            ContinentalCompStatus.CupStage or ContinentalCompStatus.AwaitingCupDraw => Cup.Turn,
            // The groups are already drawn when the second leg of the play-off round is played.
            ContinentalCompStatus.GroupStage
                when IsCompetitionEuropean(this)
                    && Qualifiers.Turn.Count == PlayoffTurn + 1
                    && Holds(Qualifiers.Turn.Skip(PlayoffTurn), fixture) => Qualifiers.Turn,
            _ => null,
        };

    private static bool Holds(IEnumerable<Turn> turns, Fixture fixture) => turns.Any(turn => turn.Fixture.Contains(fixture));
}
