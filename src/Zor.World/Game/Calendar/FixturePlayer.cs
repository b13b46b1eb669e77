namespace Zor.World;

/// <summary>A player's part in a match.</summary>
/// <remarks>
/// A season keeps these records for all its matches. As structs in their side's array they spare the garbage collector work.
/// </remarks>
public struct FixturePlayer
{
    /// <summary>The player's id; 0 for an empty place.</summary>
    public int Id { get; set; }

    /// <summary>The minute in which the player came on; -1 when he never did.</summary>
    public short timeStarted { get; set; }

    /// <summary>The minute in which the player's match ended; -1 when he never came on.</summary>
    public short timeFinished { get; set; }

    /// <summary>In minutes; extra time does not count.</summary>
    public readonly int TimePlayed => Math.Max(0, timeFinished - timeStarted);

    /// <summary>The player's rating in this match, from 0 to 10.</summary>
    public byte performance { get; set; }

    public short GoalsScored { get; set; }

    public void Update(int id, short started, short finished, byte performance)
    {
        Id = id;
        timeStarted = started;
        timeFinished = finished;
        this.performance = performance;
    }

    /// <summary>Copies everything but the goals.</summary>
    public void CopyFrom(FixturePlayer other) => Update(other.Id, other.timeStarted, other.timeFinished, other.performance);
}
