namespace Zor.World;

/// <summary>Adds up a tie of two legs, seen from the second one.</summary>
/// <remarks>This match's away club was at home in the first leg. Goals away from home count once.</remarks>
public sealed class Fixture2LegHelper(Fixture fixture)
{
    public Fixture fixture { get; } = fixture;

    public int homeInLeg1Aggregate => fixture.leg1Score[0] + fixture.awayScore;

    public int awayInLeg1Aggregate => fixture.leg1Score[1] + fixture.homeScore;

    public bool penaltiesRequired => homeInLeg1Aggregate == awayInLeg1Aggregate;

    public short winningClub => IsHomeWinner ? fixture.HomeTeamID : fixture.AwayTeamID;

    public short losingClub => IsHomeWinner ? fixture.AwayTeamID : fixture.HomeTeamID;

    /// <summary>A level tie goes to whoever won the shoot-out.</summary>
    private bool IsHomeWinner => penaltiesRequired ? fixture.homePenalty > fixture.awayPenalty : awayInLeg1Aggregate > homeInLeg1Aggregate;
}
