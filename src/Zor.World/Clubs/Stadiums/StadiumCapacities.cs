namespace Zor.World;

/// <summary>The seats of the pieces of a ground at one level.</summary>
public sealed class StadiumCapacities
{
    public StadiumCapacities() { }

    public StadiumCapacities(StadiumPieceCapacitiesRec row)
    {
        cornerAmount = row.cornerAmount;
        goalAmount = row.goalAmount;
        standAmount = row.standAmount;
    }

    public int cornerAmount { get; set; }

    public int goalAmount { get; set; }

    public int standAmount { get; set; }
}
