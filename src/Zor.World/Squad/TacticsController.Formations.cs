namespace Zor.World;

public static partial class TacticsController
{
    /// <summary>The formation that the user may choose in place of a computer club's.</summary>
    public static byte GetValidFormation(byte formationID) => formationID switch
    {
        3 or 5 or 8 or 24 => 23,
        7 => 4,
        9 => 15,
        10 or 13 or 21 => 1,
        11 => 2,
        17 or 25 => 6,
        18 or 22 or 26 => 17,
        _ => 0,
    };
}
