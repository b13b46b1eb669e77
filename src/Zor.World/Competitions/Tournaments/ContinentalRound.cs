namespace Zor.World;

/// <summary>A round in the plan of a continental competition.</summary>
public sealed class ContinentalRound
{
    public ContinentalRound() { }

    public ContinentalRound(ContinentalCompScheduleRec row)
    {
        (NumTeams, NumLegs, RoundName) = ((byte)row.numTeams, (byte)row.legs, row.roundName ?? "");
        FixtureWeekNums = row.BuildWeekList();
    }

    public byte NumTeams { get; set; }

    public byte NumLegs { get; set; }

    /// <summary>A text key.</summary>
    public string RoundName { get; set; } = "";

    /// <summary>The day of each leg or matchday in the model season.</summary>
    public List<DateTime> FixtureWeekNums { get; set; } = [];
}
