namespace Zor.World;

public static partial class StadiumStaticData
{
    /// <summary>The seats of a piece; places count clockwise from the north stand, the odd ones are corners.</summary>
    public static int GetStadiumPieceCapacity(short level, int pos)
    {
        var seats = StadiumPieceCapacitiesList[level];
        return pos % 2 == 1 ? seats.cornerAmount : pos % 4 == 0 ? seats.standAmount : seats.goalAmount;
    }
}
