namespace ME;

/// <content>Who is first at a flight of the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>The answer of the last search; the next one writes over it.</summary>
    private readonly cInterceptPointGenResult genResult = new();

    /// <summary>The first of some men to reach a flight, and the opponent who is there with him.</summary>
    /// <param name="canHeader">by <see cref="TeamID"/>, whether a team's men may jump for the ball</param>
    /// <param name="pruneUp">whose men may not take the ball while it rises</param>
    /// <param name="controlling">only heights count at which the ball can be brought under control</param>
    /// <param name="interval">when the men are where they start from</param>
    /// <param name="extraTime">what they have on top of the ball's time</param>
    public cInterceptPointGenResult interceptPointGen(
        in p3d projectile, List<cPlayer> players, float timeStep, float tolerance, ReadOnlySpan<bool> canHeader, TeamID pruneUp, bool controlling,
        float interval, float extraTime) => throw new NotImplementedException();

    /// <summary>Whether he gets to a flight himself.</summary>
    /// <param name="pruneUp">he may not take the ball while it rises</param>
    public cInterceptPointGenSingleResult? interceptPointGenSingle(
        in p3d projectile, float timeStep, float tolerance, bool pruneUp, float interval, float extraTime) => throw new NotImplementedException();

    /// <summary>The speed that a dive has to add for him to be at a point in time, or -1.</summary>
    public float interceptPointDive(v3d ballPos, float time, float tolerance) => throw new NotImplementedException();

    /// <summary>When a pass along the ground reaches him.</summary>
    public ReceiveBallData receiveBallTime(v3d ballPos, float minSpeed, float maxSpeed, float interval) => throw new NotImplementedException();

    /// <summary>Where he will be when a pass along the ground arrives.</summary>
    public v3d receiveBallPos(v3d ballPos, float minSpeed, float maxSpeed, float interval) => throw new NotImplementedException();
}
