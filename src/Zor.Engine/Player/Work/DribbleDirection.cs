namespace ME;

/// <summary>The outcome of a search for the best dribble.</summary>
public sealed class DribbleDirection(cPlayer dribbler)
{
    public readonly cPlayer dribbler = dribbler;
    public v3d position;
    public v3d direction;
    public float distance;
    public float score;
    public float kickScore;
    public float objectiveClarity = 1f;
    public readonly List<DribbleDirectionOption> options = [];
    public readonly List<DribbleObstacle> obstacles = [];
    public DribbleKickOption? bestKickOption;
    public bool valid = true;
}
