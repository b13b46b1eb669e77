namespace Zor.World;

/// <summary>A stand or corner of a ground.</summary>
public sealed class StadiumPiece
{
    private static readonly TextKey[] Names = ["north", "north-east", "east", "south-east", "south", "south-west", "west", "north-west"];

    public StadiumPiece() { }

    public StadiumPiece(StadiumPos location, int level) => (pieceLocation, pieceLevel, isCorner) = (location, level, IsCornerAt(location));

    public StadiumPos pieceLocation { get; set; }

    /// <summary>0 where nothing stands, 8 at the top. Corners begin with level 2, except at a club that the user has founded.</summary>
    public int pieceLevel { get; set; }

    /// <summary>1 when the piece has a roof.</summary>
    public int roofType { get; set; }

    public bool isCorner { get; set; }

    public bool underConstruction { get; set; }

    /// <summary>Whether the left end of the stand is free, without a neighbour.</summary>
    public bool leftCap { get; set; } = true;

    public bool rightCap { get; set; } = true;

    /// <summary>The neighbour on the way round against the clock.</summary>
    public StadiumPos GetSectionToLeft() => (StadiumPos)(((int)pieceLocation + 7) % 8);

    public StadiumPos GetSectionToRight() => (StadiumPos)(((int)pieceLocation + 1) % 8);

    public string GetStandName() => GetStandName(pieceLocation);

    public static string GetStandName(StadiumPos place) => Translation.GetText(Names[(int)place]);

    public static bool IsCornerAt(StadiumPos place) => (int)place % 2 == 1;
}
