namespace Zor.World;

/// <summary>One of the men with whom a new club begins. How good he is follows from the league.</summary>
public sealed class CreateClubPlayer
{
    private const byte Votes = 20;

    public string Forename { get; set; } = "";

    public string Surname { get; set; } = "";

    public int Age { get; set; }

    /// <summary>The id of his country.</summary>
    public short Nationality { get; set; }

    /// <summary>A <see cref="PlayerPosition"/>.</summary>
    public int PrimaryPos { get; set; }

    public int SecondryPos { get; set; }

    /// <summary>The player type.</summary>
    public byte Role { get; set; }

    /// <summary>The rank of each attribute, separated by commas.</summary>
    public string Attributes { get; set; } = "";

    /// <summary>The least that his rating may differ from that of the league; it may be below 0.</summary>
    public sbyte MinRating { get; set; }

    public sbyte MaxRating { get; set; }

    /// <summary>The least by which his potential is above the rating of the league.</summary>
    public byte MinPotential { get; set; }

    public byte MaxPotential { get; set; }

    /// <summary>In years.</summary>
    public int Contract { get; set; }

    /// <summary>1 to 10; 0 when this trait does not show in him.</summary>
    public byte Loyalty { get; set; }

    public byte Pressure { get; set; }

    public byte Ambition { get; set; }

    public byte SquadNo { get; set; }

    public byte Height { get; set; }

    public byte Weight { get; set; }

    public byte HairColour { get; set; }

    public byte HairStyle { get; set; }

    public byte SkinColour { get; set; }

    public byte FacialHair { get; set; }

    /// <summary>Whether his personality colour is that of the club; else it is the next one on the circle.</summary>
    public bool MatchingColourCode { get; set; }

    /// <summary>0 right, 1 left, 2 either.</summary>
    public byte Foot { get; set; }

    /// <summary>Creates the player and gives him his shirt number at the club. He is not in its squad yet.</summary>
    public PlayerData CreatePlayerData(int id, Club club, int leagueRating)
    {
        var game = Game.GetInstance();
        byte rating = Rated(leagueRating + MinRating + game.Random.GetRand(MaxRating - MinRating + 1));
        byte drawn = Rated(leagueRating + MinPotential + game.Random.GetRand(MaxPotential - MinPotential + 1));
        // Without this limit a reserve of thirty would learn within a year all that the best of his league can do.
        byte potential = Math.Max(rating, Math.Min(drawn, PlayerPotentialManager.GetMaximumPlayerPotential((byte)Age, PrimaryPos, rating)));
        club.AvailableSquadNo.Remove(SquadNo);
        return new PlayerData
        {
            Id = id,
            Forename = Forename,
            Surname = Surname,
            DateOfBirth = Generator.GetPlayerDOB(Age),
            Foot = Foot,
            Height = Height,
            Weight = Weight,
            CountryDataID = Nationality,
            Position = PrimaryPos | SecondryPos,
            PreferredPosition = PrimaryPos,
            Description = Role,
            HairColour = HairColour,
            HairStyle = HairStyle,
            SkinColour = SkinColour,
            FacialHair = FacialHair,
            RGYBCode = MatchingColourCode ? club.RGYBCode : RGYBCodeHelpers.GetNextCodeClockwise(club.RGYBCode),
            StartRating = rating,
            CacheRating = rating,
            GeneratedPotential = potential,
            SupposedPotential = potential,
            AttributesRank = Attributes,
            AttributesRankVotes = Votes,
            // All contracts of a country end on the first of the month in which its seasons begin.
            Contract = new PlayerContract { ExpiryDate = TimeDateHelpers.GetStartOfMonth(game.StartDate).AddYears(Contract) },
            ClubId = club.ID,
            HiddenAttributes = new PlayerHiddenAttributes
            {
                _ambitionValue = Ambition,
                _handlingPressureValue = Pressure,
                _loyaltyValue = Loyalty,
            },
            SquadNo = SquadNo,
        };
    }

    private static byte Rated(int rating) => (byte)Math.Clamp(rating, PlayerData.MinRating, Constants.CONST_PLAYER_MAX_RATING);
}
