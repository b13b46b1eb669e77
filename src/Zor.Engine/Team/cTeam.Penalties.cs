namespace ME;

/// <content>Penalties in play, and who is good at them.</content>
public sealed partial class cTeam
{
    /// <summary>The number of the man on the pitch who comes at a place of the ranking, 0 being the best.</summary>
    public int getBestPenaltyTaker(int idx) => throw new NotImplementedException();

    /// <summary>Where the taker could run up from, and where the ball lies. A direction of 0 is the team's own.</summary>
    public v3d[] getPenaltyBallAndKickerPos(cPlayer kickTaker, int direction) => throw new NotImplementedException();

    private void processPenalty() => throw new NotImplementedException();
}
