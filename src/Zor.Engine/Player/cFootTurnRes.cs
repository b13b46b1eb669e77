namespace ME;

/// <summary>The foot and the turn with which a player meets the ball.</summary>
public sealed class cFootTurnRes
{
    public Foot foot;
    public cTurnRes turn;

    /// <summary>Where he stands, seen from the ball.</summary>
    public v3d offsetFromBall;
    public v3d playerPos;
    public v3d receiverPos;
    public cPlayer? receiver;
    public float interceptTime = 0.1f;
}
