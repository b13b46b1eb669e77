namespace Zor.World;

/// <summary>A player as the shipped data describe him.</summary>
public partial class PlayerStaticData : PersonData
{
    /// <summary>Every place that he can play, as a set of <see cref="PlayerPosition"/>.</summary>
    public int Position { get; set; }

    public int PreferredPosition { get; set; }

    /// <summary>The player type; 0 when it follows from the position.</summary>
    public byte Description { get; set; }

    /// <summary>0 right, 1 left, 2 either.</summary>
    public byte Foot { get; set; }

    /// <summary>In centimetres.</summary>
    public byte Height { get; set; }

    /// <summary>In kilograms.</summary>
    public byte Weight { get; set; }

    /// <summary>The highest rating that the data expects him to reach.</summary>
    public byte SupposedPotential { get; set; }

    /// <summary>The highest rating that he will really reach.</summary>
    public byte GeneratedPotential { get; set; }

    public RGYBCode RGYBCode { get; set; }

    public byte HairColour { get; set; }

    public byte HairStyle { get; set; }

    public byte SkinColour { get; set; }

    public byte FacialHair { get; set; }

    public byte AttributesRankVotes { get; set; }

    /// <summary>The rank of each attribute, separated by commas; empty when nobody voted.</summary>
    public string AttributesRank { get; set; } = "";

    /// <summary>His id in data packs.</summary>
    public int PlayerDataID { get; set; }

    public byte StartRating { get; set; }

    public bool StartInDecline { get; set; }
}
