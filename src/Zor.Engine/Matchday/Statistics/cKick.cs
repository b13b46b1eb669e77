namespace ME;

/// <summary>How fast the ball leaves the foot, by kind of kick, in metres per second.</summary>
public sealed class cKick
{
    public cRange touch = new(0f, 5f);
    public cRange roll = new(5f, 12f);
    public cRange place = new(15f, 22f);
    public cRange pass = new(20f, 33f);
    public cRange shortPass = new(15f, 25f);
    public cRange fastPass = new(25f, 36f);
    public cRange strike = new(25f, 36f);
    public cRange drive = new(25f, 36f);
    public cRange head = new(12f, 19f);
}
