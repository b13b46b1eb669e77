/*
 * Holds the build times of one stadium level as a table row, copied from a StadiumBuildTimes by
 * Add, while SQLite numbers the key on insert.
 */
using SQLite;

namespace Zor.World;

/// <summary>How long the pieces of one level take to build.</summary>
public sealed class StadiumBuildTimesRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short level { get; set; }

    public int cornerDays { get; set; }

    public int goalDays { get; set; }

    public int standDays { get; set; }

    public void Add(short Level, StadiumBuildTimes times)
    {
        level = Level;
        cornerDays = times.cornerDays;
        goalDays = times.goalDays;
        standDays = times.standDays;
    }
}
