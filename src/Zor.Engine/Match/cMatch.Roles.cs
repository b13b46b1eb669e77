namespace ME;

/// <content>Decides which side attacks in the state being made.</content>
public sealed partial class cMatch
{
    public TeamID attackersID = TeamID.UNDEFINED;

    /// <summary>Whether it is settled which side attacks in this state.</summary>
    public bool teamIntentsCalculated;

    /// <summary>Both teams go for the ball, and neither has it.</summary>
    public bool fiftyFiftyState;

    /// <summary>
    /// Settles, once a state, which side attacks: the one that has the ball or, when both contest it, the one in whose attacking half it
    /// ends up.
    /// </summary>
    public void CalculateAttackers(TeamID inPlay)
    {
        if (teamIntentsCalculated)
            return;
        TeamID attacking = TeamID.HOME;
        if (fiftyFiftyState)
        {
            v3d end = ball.getPosition(nextStateTime - time);
            if (end.vx * teams[(int)TeamID.HOME].goalDirection < 0f)
                attacking = TeamID.AWAY;
        }
        else if (inPlay != TeamID.UNDEFINED)
        {
            attacking = inPlay;
        }
        else if (teamInPlay != TeamID.UNDEFINED)
        {
            attacking = teamInPlay;
        }
        else if (nextTeamInPlay != TeamID.UNDEFINED)
        {
            attacking = nextTeamInPlay;
        }
        attackers = teams[(int)attacking];
        defenders = attackers.otherTeam;
        attackersID = attacking;
        teamIntentsCalculated = true;
    }

    /// <summary>Whether the plan on the ball contains no ball to a team-mate.</summary>
    public bool NoPlanHappening() => plan?.findLastPlayerTargettingAction() is null;
}
