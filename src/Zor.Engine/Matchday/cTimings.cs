namespace ME;

/// <summary>How long restarts take and what a stoppage counts, in seconds.</summary>
public sealed class cTimings
{
    public float[] goalKickReturn = [7f, 5f];
    public float[] cornerReturn = [3f, 0f];
    public float[] throwInReturn = [3f, 5f];
    public float subStoppageTime = 40f;
    public float goalStoppageTime = 30f;
    public float redCardStoppageTime = 30f;
}
