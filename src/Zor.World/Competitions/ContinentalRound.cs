namespace Zor.World;

/// <summary>A round in the plan of a continental competition.</summary>
public partial class ContinentalRound
{
    public byte NumTeams { get; set; }

    public byte NumLegs { get; set; }

    public string RoundName { get; set; } = "";

    public List<DateTime> FixtureWeekNums { get; set; } = [];
}
