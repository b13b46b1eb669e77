namespace Zor.World;

/// <summary>The pieces of the user's ground.</summary>
[Pending("The stadium: nothing is ever built.")]
public static class Stadium
{
    public static List<StadiumPiece> yourStadium { get; } = [];

    public static void ProcessStadiumUpgrade()
    {
    }

    public static StadiumPiece? GetUnderConstructionPiece() => yourStadium.Find(piece => piece.underConstruction);

    /// <summary>Makes the pieces of a club's ground.</summary>
    public static void SetupStadium(short clubID, bool forceRegen)
    {
    }
}
