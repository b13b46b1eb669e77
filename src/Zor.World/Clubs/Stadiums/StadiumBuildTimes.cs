namespace Zor.World;

/// <summary>How many days the pieces of a ground take to build at one level.</summary>
public sealed class StadiumBuildTimes
{
    public StadiumBuildTimes() { }

    public StadiumBuildTimes(StadiumBuildTimesRec row)
    {
        cornerDays = row.cornerDays;
        goalDays = row.goalDays;
        standDays = row.standDays;
    }

    public int cornerDays { get; set; }

    public int goalDays { get; set; }

    public int standDays { get; set; }
}
