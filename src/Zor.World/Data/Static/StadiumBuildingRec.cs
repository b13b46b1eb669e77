/*
 * Spreads the eight stands and eight roofs of a club's starting ground over single columns and
 * gathers them again on reading. Add fills the columns, BuildStandList and BuildRoofList turn them
 * back into arrays, and only position ties the two: index 0 is stand1 and index 7 is stand8.
 */
using SQLite;

namespace Zor.World;

/// <summary>The ground that a club starts with.</summary>
public sealed class StadiumBuildingRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    /// <summary>The club's data id.</summary>
    public short clubId { get; set; }

    public byte stand1 { get; set; }

    public byte stand2 { get; set; }

    public byte stand3 { get; set; }

    public byte stand4 { get; set; }

    public byte stand5 { get; set; }

    public byte stand6 { get; set; }

    public byte stand7 { get; set; }

    public byte stand8 { get; set; }

    public byte roof1 { get; set; }

    public byte roof2 { get; set; }

    public byte roof3 { get; set; }

    public byte roof4 { get; set; }

    public byte roof5 { get; set; }

    public byte roof6 { get; set; }

    public byte roof7 { get; set; }

    public byte roof8 { get; set; }

    /// <summary>
    /// Makes a new array on each call, so changing it leaves the row as it was.
    /// </summary>
    public byte[] BuildStandList() => [stand1, stand2, stand3, stand4, stand5, stand6, stand7, stand8];

    public byte[] BuildRoofList() => [roof1, roof2, roof3, roof4, roof5, roof6, roof7, roof8];

    /// <summary>
    /// Needs at least eight stands and eight roofs; fewer make the indexing throw, and further ones
    /// are dropped.
    /// </summary>
    public void Add(short id, StadiumStaticData.StadiumBuilding building)
    {
        clubId = id;
        (stand1, stand2, stand3, stand4) = (building.stands[0], building.stands[1], building.stands[2], building.stands[3]);
        (stand5, stand6, stand7, stand8) = (building.stands[4], building.stands[5], building.stands[6], building.stands[7]);
        (roof1, roof2, roof3, roof4) = (building.roof[0], building.roof[1], building.roof[2], building.roof[3]);
        (roof5, roof6, roof7, roof8) = (building.roof[4], building.roof[5], building.roof[6], building.roof[7]);
    }
}
