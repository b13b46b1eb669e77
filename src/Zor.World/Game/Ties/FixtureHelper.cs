namespace Zor.World;

/// <summary>Says whether a match must have a winner, and how the winner is decided, by the rules of its competition.</summary>
public abstract class FixtureHelper(Fixture fixture)
{
    public Fixture fixture { get; } = fixture;

    public virtual bool IsTieBreakerRequired => IsCupTie && (!IsRound2Legs || IsSecondLeg);

    public abstract bool IsRound2Legs { get; }

    public abstract bool IsCupTie { get; }

    public abstract bool ShouldGoToExtraTimeIfTieBreaker { get; }

    public bool IsSecondLeg => fixture.IsSecondLeg;

    public bool GoesToExtraTimeIfTied => IsTieBreakerRequired && ShouldGoToExtraTimeIfTieBreaker;

    public bool GoesToPenaltiesIfTied => IsTieBreakerRequired;

    public bool WentToPenalties => fixture.homePenalty > 0 || fixture.awayPenalty > 0;

    /// <summary>Whether the match went to extra time. Some cups have none and go straight to penalties.</summary>
    public bool WentToExtraTime => GoesToExtraTimeIfTied && (WentToPenalties || WasWonInExtraTime);

    /// <summary>Whether a goal in extra time decided the match.</summary>
    public bool WasWonInExtraTime => !WentToPenalties && fixture.goal.Exists(goal => goal.time > EngineQuick.FullTime);

    public short homeClubId => fixture.HomeTeamID;

    public short awayClubId => fixture.AwayTeamID;

    public byte homeScore => fixture.homeScore;

    public byte awayScore => fixture.awayScore;

    public sbyte homePenalties => fixture.homePenalty;

    public sbyte awayPenalties => fixture.awayPenalty;

    /// <summary>The goals of the club that was at home in the first leg.</summary>
    public abstract int GetLegOneHomeScore();

    public abstract int GetLegOneAwayScore();
}
