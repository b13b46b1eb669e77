namespace ME;

/// <summary>The ball's flights as a state left them, for going back to its end.</summary>
public sealed class cBallLine
{
    public List<p3d> flights { get; } = [];

    public float kickTime { get; set; }

    public cPerson? player { get; set; }
}
