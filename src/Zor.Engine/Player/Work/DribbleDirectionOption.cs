namespace ME;

/// <summary>One direction that a dribble could take.</summary>
public sealed class DribbleDirectionOption(eDribbleDirections directionID, v3d direction)
{
    public readonly eDribbleDirections directionID = directionID;
    public v3d direction = direction;
    public float score;
    public float objectiveScore = 1f;
    public float objectiveWeight;
    public float horizontalScore = 1f;
    public float horizontalWeight;
    public float distance = 1f;
    public bool chosen;
    public readonly List<DribbleKickOption> kickOptions = [];
    public DribbleKickOption? bestKickOption;
    public DribbleDirection? parent;
}
