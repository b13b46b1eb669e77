namespace Zor.World;

/// <summary>What the attributes of one player follow from, and the attributes while they are being derived.</summary>
public sealed class AttrPlayerStruct
{
    public int playerid { get; set; }
    public int pos { get; set; }
    public int prefpos { get; set; }
    public int desc { get; set; }
    public double rating { get; set; }
    public int potential { get; set; }
    public int age { get; set; }
    public DateTime dob { get; set; }
    public string attrsstr { get; set; } = "";
    public bool usevotes { get; set; }
    public int numvotes { get; set; }

    /// <summary>Attributes from the highest voted down, with a number that is higher the better the rank; null when nobody voted.</summary>
    public List<(int Attribute, int Rank)>? orderAttrVotes { get; set; }

    public double[] allattributes { get; set; } = [];

    public bool IsKeeper => ((PlayerPosition)pos & PlayerPosition.GK) != 0;
}
