namespace ME;

/// <content>What the record of the match is to learn of the state being made.</content>
public sealed partial class cMatch
{
    public bool ArialChallengeFlag;
    public int ArialChallenger1 = -1;
    public int ArialChallenger2 = -1;
    public TeamID Challenger1Team;
    public TeamID Challenger2Team;
    public v3d ArialChallengePosition;
    public bool ClearanceFlag;
    public bool ScoopFlag = true;

    public void RecordAerialChallenge(cPlayer winner, v3d position)
    {
        ArialChallengeFlag = true;
        ArialChallenger1 = winner.playerNum;
        Challenger1Team = winner.team.homeAway;
        ArialChallengePosition = position;
    }
}
