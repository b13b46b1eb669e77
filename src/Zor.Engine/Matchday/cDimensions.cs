namespace ME;

/// <summary>Pitch, goals and the distances that the rules ask for, in metres.</summary>
public sealed class cDimensions
{
    /// <summary>Depth, then width; so is <see cref="goalarea"/>.</summary>
    public v2d penaltyarea = new(16.5f, 40.3f);
    public v2d goalarea = new(5.5f, 18.3f);
    public float penaltyspot = 11f;

    /// <summary>Depth, width between the posts, height of the bar.</summary>
    public v3d goal = new(2f, 7.32f, 2.44f);
    public float post = 0.05f;

    /// <summary>How far opponents keep from a free kick, a corner and a kick-off.</summary>
    public float wall = 9.15f;
    public float cornerwall = 9.15f;
    public float penwall = 9.15f;
    public v3d tunnel = new(0f, -50.3f, 0f);
}
