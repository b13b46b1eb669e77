namespace ME;

/// <summary>Where a team's men are, and who of them is nearest to the one on the ball.</summary>
public sealed class cMatchGatheredTeamData
{
    /// <summary>In the order of <see cref="cTeam.quickTeamPos"/>.</summary>
    public readonly cMatchGatheredPlayerData[] playerData = new cMatchGatheredPlayerData[cTeam.numStarting];

    /// <summary>How far the nearest team-mate is from the man on the ball; 0 when the other side has the ball.</summary>
    public float closestTeammateAtInterval;
    public cPlayer? closestPlayerToPoB;

    /// <summary>How far the nearest midfielder is from the man on the ball.</summary>
    public float closestMidfielderDistanceToPoB;
    public cPlayer? closestMidfielderToPoB;

    public void Populate(cTeam team, float interval)
    {
        for (int i = 0; i < team.quickTeamLength; i++)
        {
            var player = team.quickTeamPos[i];
            playerData[i] = new(player.startPosition, player.getPosition(interval), player.stateEndPosition);
        }
        closestTeammateAtInterval = closestMidfielderDistanceToPoB = 0f;
        closestPlayerToPoB = closestMidfielderToPoB = null;
        if (team.match.currentlyPlayerWithBall && team.match.playerWithBall is { } carrier && carrier.team == team)
            FindSupport(team, carrier);
    }

    public void copyFrom(cMatchGatheredTeamData other)
    {
        other.playerData.CopyTo(playerData, 0);
        closestTeammateAtInterval = other.closestTeammateAtInterval;
        closestPlayerToPoB = other.closestPlayerToPoB;
        closestMidfielderDistanceToPoB = other.closestMidfielderDistanceToPoB;
        closestMidfielderToPoB = other.closestMidfielderToPoB;
    }

    private void FindSupport(cTeam team, cPlayer carrier)
    {
        v3d from = playerData[carrier.quickTeamPos].stateEndPos;
        for (int i = 0; i < team.quickTeamLength; i++)
        {
            var mate = team.quickTeamPos[i];
            if (mate == carrier)
                continue;
            float distance = v3d.dist(from, playerData[i].stateEndPos);
            if (closestTeammateAtInterval == 0f || distance < closestTeammateAtInterval)
            {
                closestTeammateAtInterval = distance;
                closestPlayerToPoB = mate;
            }
            if (
                (closestMidfielderDistanceToPoB == 0f || distance < closestMidfielderDistanceToPoB)
                && mate.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_DM_DMLR_MC_MLR)
            )
            {
                closestMidfielderDistanceToPoB = distance;
                closestMidfielderToPoB = mate;
            }
        }
    }
}
