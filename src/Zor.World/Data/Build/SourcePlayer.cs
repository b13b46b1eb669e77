namespace Zor.World;

/// <summary>A player of the world being built.</summary>
public sealed class SourcePlayer
{
    public int Id { get; set; }

    public int DataId { get; set; }

    public string Forename { get; set; } = "";

    public string Surname { get; set; } = "";

    public required SourceClub? Club { get; init; }

    /// <summary>The club that has borrowed him, or none.</summary>
    public SourceClub? LoanClub { get; set; }

    public SourceCountry Country { get; set; } = null!;

    /// <summary>The code of the country that his family is from.</summary>
    public string Roots { get; set; } = "";

    public PlayerPosition Position { get; set; }

    public PlayerPosition Preferred { get; init; }

    public SquadRole Role { get; init; }

    public int Rating { get; set; }

    /// <summary>The peak of his whole career, even when it is past: the player who follows him inherits it.</summary>
    public int Potential { get; set; }

    public bool InDecline { get; set; }

    public int Age { get; set; }

    public DateTime Born { get; set; }

    public int Type { get; set; }

    public int Foot { get; set; }

    public int Height { get; set; }

    public int Weight { get; set; }

    public int HairColour { get; set; }

    public int HairStyle { get; set; }

    public int Skin { get; set; }

    public int Beard { get; set; }

    public DateTime LastTransfer { get; set; }

    public int ShirtNumber { get; set; }

    public int Loyalty { get; set; }

    public SourceClub? PlaysFor => LoanClub ?? Club;

    public bool IsKeeper => Preferred == PlayerPosition.GK;

    /// <summary>A value of <see cref="BasicPosition"/>, as an index into lists by line.</summary>
    public int Line => (int)Helpers.GetPlayerBasicPosition((int)Preferred);
}
