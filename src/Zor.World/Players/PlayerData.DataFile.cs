namespace Zor.World;

public partial class PlayerData
{
    private const int LeastHeight = 50;
    private const int LeastWeight = 40;

    /// <summary>The field of a player's row that holds his id in data packs.</summary>
    internal const int DataIdField = 16;

    public PlayerData() { }

    public PlayerData(DataRow row)
    {
        Id = row.Int(0);
        Position = row.Int(3);
        PreferredPosition = row.Int(4);
        CountryDataID = row.Short(5);
        StartRating = CacheRating = row.Byte(6);
        DateOfBirth = row.Date(7);
        Foot = row.Byte(8);
        PhotoFileName = row.Text(9);
        Height = row.Byte(10);
        Weight = row.Byte(11);
        SupposedPotential = GeneratedPotential = row.Byte(12);
        StartInDecline = row.Int(13) < 0;
        Description = row.Byte(14);
        PlayerDataID = row.Int(DataIdField);
        // A placeholder: real names come from data packs.
        Forename = "Player";
        Surname = row.Text(DataIdField);
        HairColour = row.Byte(17);
        HairStyle = row.Byte(18);
        SkinColour = row.Byte(19);
        FacialHair = row.Byte(20);
        LastTransferDate = row.Date(21);
        SquadNo = row.Byte(22);
        HiddenAttributes.rawLoyalty = row.Byte(23);
        if (Height < LeastHeight || Weight < LeastWeight)
            DebugZor.Log($"{PlayerDataID} {Name}  Weight {Weight}  Height {Height}");
    }

    /// <summary>Reads how voters ranked the player's attributes.</summary>
    public void SetAttributeData(DataRow row)
    {
        AttributesRankVotes = row.Byte(1);
        AttributesRank = row.Text(2);
    }
}
