namespace ME;

/// <summary>An opponent in the way of a dribble, in the dribbler's attacking frame.</summary>
public sealed class DribbleObstacle(cPlayer player, int totalDirectionOptions)
{
    private const int Knocks = 3;

    /// <summary>The score of a knock that goes astray.</summary>
    private const float Lost = 0.01f;

    private readonly v3d?[] kickPos = new v3d?[Knocks];

    public readonly cPlayer player = player;

    /// <summary>By knock and direction (knock + 3 for each direction) whether he cuts the ball off.</summary>
    public readonly bool[] KickInterecepted = new bool[Knocks * totalDirectionOptions];
    public v3d vel;
    public v3d dribblerToObstacleDirection;
    public float dist;
    public float interval;
    public int goalDirection = 1;
    public DribblerInfo dribbler;
    public float velAngleDifference;
    public float posAngleDifference;
    public float objectiveAngleDifference;
    public float intervalEstimate;

    public v3d Pos { get; private set; }

    public void CompareWithDribbler(DribblerInfo dribbler, int goalDirection, float interval)
    {
        this.interval = interval;
        this.goalDirection = goalDirection;
        this.dribbler = dribbler;
        Pos = v3d.pitchPos(goalDirection, player.getPosition(interval));
        vel = v3d.pitchPos(goalDirection, player.getVelocity(interval));
        dribblerToObstacleDirection = Pos - dribbler.pos;
        dist = v3d.length(dribblerToObstacleDirection);
    }

    public void CompareWithObjective(v3d objectiveDirection) =>
        objectiveAngleDifference = v3d.angleTo(objectiveDirection, dribblerToObstacleDirection) / Trig.PI;

    public void CompareAngleToOption(DribbleDirectionOption option)
    {
        velAngleDifference = v3d.angleTo(vel, option.direction) / Trig.PI;
        posAngleDifference = v3d.angleTo(dribblerToObstacleDirection, option.direction) / Trig.PI;
    }

    /// <summary>How much room he leaves a knock; next to nothing when it goes off the pitch or he cuts it off.</summary>
    public void CalculateKickResult(DribbleKickOption kick, int directionOptionIndex)
    {
        int knock = (int)kick.kickDistance;
        if (kickPos[knock] is not { } then)
        {
            float speed = v3d.length(vel) * ((1f - velAngleDifference) * 0.5f + 0.5f);
            intervalEstimate = interval + kick.distance / MathF.Max(speed, 0.01f) * 0.8f;
            then = v3d.pitchPos(goalDirection, player.getPosition(intervalEstimate));
            kickPos[knock] = then;
        }
        if (GoesOut(kick))
        {
            kick.kickScore = Lost;
        }
        else if (velAngleDifference > 0.35f && cGameutil.AreLinesIntersecting(dribbler.pos, kick.destination, Pos, then, false))
        {
            kick.intercepted = true;
            KickInterecepted[knock + Knocks * directionOptionIndex] = true;
            kick.kickScore = Lost;
        }
        else
        {
            kick.kickTowardsOpponent = 1f - posAngleDifference;
            kick.kickScore = MathF.Min(v3d.dist(kick.destination, then), v3d.dist(kick.destination, Pos));
        }
    }

    /// <summary>Straight ahead and straight back the ball may run along the touchline.</summary>
    private static bool GoesOut(DribbleKickOption kick)
    {
        bool straight = kick.parentOption.directionID is eDribbleDirections.BACKWARDS or eDribbleDirections.FORWARD;
        return MathF.Abs(kick.destination.vx) > 50f || MathF.Abs(kick.destination.vy) > (straight ? 39f : 37f);
    }
}
