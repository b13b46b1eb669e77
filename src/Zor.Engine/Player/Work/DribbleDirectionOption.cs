namespace ME;

/// <summary>One direction that a dribble could take, in the attacking frame.</summary>
public struct DribbleDirectionOption(eDribbleDirections directionID, v3d direction)
{
    public readonly eDribbleDirections directionID = directionID;
    public readonly v3d direction = direction;
    public float score;
    public DribbleKickOption bestKickOption;
}
