namespace ME;

/// <summary>What the men in one place of a formation did, substitutes included.</summary>
public sealed class ManReport
{
    /// <summary>Balls that he got from a team-mate, and those of them that came high or found him in the opponents' area.</summary>
    public int received;
    public int receivedHigh;
    public int receivedInArea;

    /// <summary>Balls that he took from the other side, and those of them further up than his own third.</summary>
    public int ballsWon;
    public int ballsWonUpfield;

    /// <summary>Balls that he took off an opponent's feet.</summary>
    public int tackles;

    /// <summary>Opponents who went for the ball at his feet in vain.</summary>
    public int beaten;

    /// <summary>How far he carried the ball, in metres.</summary>
    public float carried;
    public int longBalls;
    public int crosses;
    public int shots;

    /// <summary>His passes from which a team-mate shot at once.</summary>
    public int shotsSetUp;

    /// <summary>Where he was while his side had the ball, in metres from his own goal line and from the middle of the pitch.</summary>
    public float height;
    public float wide;

    /// <summary>How far up he was while the other side had it.</summary>
    public float heightWithout;
}
