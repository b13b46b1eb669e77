/*
 * Holds the seats of a corner, goal and stand piece at one level, copied by Add from a
 * StadiumCapacities. The level goes into pieceId, while SQLite numbers Id on insert.
 */
using SQLite;

namespace Zor.World;

/// <summary>The seats of the pieces of one level.</summary>
public sealed class StadiumPieceCapacitiesRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    /// <summary>The level.</summary>
    public short pieceId { get; set; }

    public int cornerAmount { get; set; }

    public int goalAmount { get; set; }

    public int standAmount { get; set; }

    public void Add(short PieceId, StadiumCapacities capacities)
    {
        pieceId = PieceId;
        cornerAmount = capacities.cornerAmount;
        goalAmount = capacities.goalAmount;
        standAmount = capacities.standAmount;
    }
}
