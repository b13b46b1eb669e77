namespace Zor.World;

/// <summary>A stand or corner of the user's ground.</summary>
public partial class StadiumPiece
{
    public short level { get; set; }

    /// <summary>0 for the north stand, then clockwise.</summary>
    public int location { get; set; }

    public bool underConstruction { get; set; }

    public int roofType { get; set; }

    public bool isCorner { get; set; }

    /// <summary>Whether its end stands free.</summary>
    public bool leftCap { get; set; }

    public bool rightCap { get; set; }
}
