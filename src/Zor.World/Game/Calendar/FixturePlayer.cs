namespace Zor.World;

/// <summary>A player's part in a match.</summary>
/// <remarks>A season keeps those of all its matches. They lie in their side's array, where the collector need not follow each.</remarks>
public struct FixturePlayer
{
    /// <summary>0 for an empty place.</summary>
    public int Id { get; set; }

    /// <summary>-1 when he never came on.</summary>
    public short timeStarted { get; set; }

    /// <summary>-1 when he never came on.</summary>
    public short timeFinished { get; set; }

    /// <summary>In minutes; extra time does not count.</summary>
    public readonly int TimePlayed => Math.Max(0, timeFinished - timeStarted);

    /// <summary>0 to 10.</summary>
    public byte performance { get; set; }

    public short GoalsScored { get; set; }

    public void Update(int id, short started, short finished, byte performance)
    {
        Id = id;
        timeStarted = started;
        timeFinished = finished;
        this.performance = performance;
    }

    /// <summary>All but the goals.</summary>
    public void CopyFrom(FixturePlayer other) => Update(other.Id, other.timeStarted, other.timeFinished, other.performance);
}
