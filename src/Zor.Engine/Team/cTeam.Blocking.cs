namespace ME;

/// <content>Getting in the way: a blocker before an attacker, the goalkeeper before one who is through.</content>
public sealed partial class cTeam
{
    /// <summary>Sends somebody into an attacker's way, if the team presses that far up; nobody otherwise.</summary>
    /// <param name="time">when he is to be there; 0 when it does not matter</param>
    public cPlayer? block(cPlayer attacker, float time) => throw new NotImplementedException();

    /// <summary>Who would be first at a point that the team defends; nothing when it does not press that far up.</summary>
    public cClosestPlayer? checkBlock(v3d vPoint, float interval) => throw new NotImplementedException();
}
