namespace ME;

/// <summary>The situation at the end of a state for which both teams take up their places.</summary>
public sealed class cFormationParams
{
    public bool isSet;
    public cTeam? team;
    public float time;
    public v3d ballPos;
    public TeamID teamInPlay = TeamID.UNDEFINED;
    public float attackBias;
    public float defenceBias;

    public void Set(cTeam team, float time, v3d ballPos, TeamID teamInPlay, float attackBiasMod, float defenceBiasMod)
    {
        this.team = team;
        this.time = time;
        this.ballPos = ballPos;
        this.teamInPlay = teamInPlay;
        attackBias = attackBiasMod;
        defenceBias = defenceBiasMod;
        isSet = true;
    }

    public void Reset() => isSet = false;
}
