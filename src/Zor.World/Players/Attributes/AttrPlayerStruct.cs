namespace Zor.World;

/// <summary>The data from which one player's attributes are derived, and the attributes themselves while that is done.</summary>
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

    /// <summary>
    /// The voted attributes, the highest first, each with a number that is higher the better its rank; null when nobody voted.
    /// </summary>
    public List<(int Attribute, int Rank)>? orderAttrVotes { get; set; }

    public double[] allattributes { get; set; } = [];

    public bool IsKeeper => ((PlayerPosition)pos & PlayerPosition.GK) != 0;
}
