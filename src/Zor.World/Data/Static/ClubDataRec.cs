using SQLite;

namespace Zor.World;

/// <summary>A club with its tier and bitter rivals.</summary>
public sealed class ClubDataRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short clubId { get; set; }

    public short clubDataId { get; set; }

    public string name { get; set; } = "";

    public byte transferTier { get; set; }

    public short rivalclubId1 { get; set; }

    public short rivalclubId2 { get; set; }

    public short rivalclubId3 { get; set; }

    public short rivalclubId4 { get; set; }

    public short rivalclubId5 { get; set; }

    public short rivalclubId6 { get; set; }

    public void Add(short id, Club clubData)
    {
        clubId = id;
        clubDataId = clubData.ClubDataID;
        name = clubData.Name;
        transferTier = (byte)clubData.BaseTier;
        var rivals = clubData.BitterRivals;
        rivalclubId1 = rivals.ElementAtOrDefault(0);
        rivalclubId2 = rivals.ElementAtOrDefault(1);
        rivalclubId3 = rivals.ElementAtOrDefault(2);
        rivalclubId4 = rivals.ElementAtOrDefault(3);
        rivalclubId5 = rivals.ElementAtOrDefault(4);
        rivalclubId6 = rivals.ElementAtOrDefault(5);
    }
}
