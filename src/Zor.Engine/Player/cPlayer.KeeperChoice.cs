namespace ME;

/// <content>What a goalkeeper does with a ball that he can handle.</content>
public sealed partial class cPlayer
{
    public void getKeeperActionScore(cDecisionResult decisionResult, bool preselect, float interval) => throw new NotImplementedException();

    /// <summary>Plays a ball that he holds.</summary>
    public cPlayResult selectKeeperAction() => throw new NotImplementedException();
}
