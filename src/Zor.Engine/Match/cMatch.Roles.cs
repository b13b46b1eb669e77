namespace ME;

/// <content>Who attacks while a state is made.</content>
public sealed partial class cMatch
{
    public TeamID attackersID = TeamID.UNDEFINED;

    /// <summary>Whether attackers and defenders of this state are settled.</summary>
    public bool teamIntentsCalculated;

    /// <summary>Both teams go for the ball, and neither has it.</summary>
    public bool fiftyFiftyState;

    /// <summary>Settles once a state who attacks: whoever plays, or in a contest whoever the ball will be in front of.</summary>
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

    /// <summary>Whether nobody is about to be played to.</summary>
    public bool NoPlanHappening() => plan?.findLastPlayerTargettingAction() is null;
}
