namespace Zor.World;

/// <summary>Adds up the goals of a tie of two legs, seen from the second leg.</summary>
/// <remarks>The away club of this match was at home in the first leg. Away goals don't count double.</remarks>
public sealed class Fixture2LegHelper(Fixture fixture)
{
    public Fixture fixture { get; } = fixture;

    public int homeInLeg1Aggregate => fixture.leg1Score[0] + fixture.awayScore;

    public int awayInLeg1Aggregate => fixture.leg1Score[1] + fixture.homeScore;

    public bool penaltiesRequired => homeInLeg1Aggregate == awayInLeg1Aggregate;

    public short winningClub => IsHomeWinner ? fixture.HomeTeamID : fixture.AwayTeamID;

    public short losingClub => IsHomeWinner ? fixture.AwayTeamID : fixture.HomeTeamID;

    /// <summary>Whether the home club has won the tie. A level tie is decided by the shoot-out.</summary>
    private bool IsHomeWinner => penaltiesRequired ? fixture.homePenalty > fixture.awayPenalty : awayInLeg1Aggregate > homeInLeg1Aggregate;
}
