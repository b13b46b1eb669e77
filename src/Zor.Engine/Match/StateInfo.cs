namespace ME;

/// <summary>What a state hands on beside its code. Later states write into the one that they were given.</summary>
public sealed class StateInfo
{
    public string? type { get; set; }

    public int? phase { get; set; }

    public TeamID? team { get; set; }

    public int? playerNum { get; set; }

    /// <summary>Where the ball went dead or hit the frame, and its speed then.</summary>
    public v3d? pPos { get; set; }

    public v3d? pVel { get; set; }

    /// <summary>Which line it crossed, as <see cref="cCollisionInfo.boundaryInfo"/> says it.</summary>
    public int[]? boundaryInfo { get; set; }

    /// <summary>Which part of the frame it hit.</summary>
    public int? post { get; set; }

    /// <summary>The number of the goalkeeper at that end.</summary>
    public int? keeper { get; set; }

    /// <summary>Who played the ball last, and who before him.</summary>
    public cPlayerID[]? players { get; set; }
}
