namespace Zor.World;

/// <summary>A national team.</summary>
public partial class InternationalTeam
{
    /// <summary>How far a team came in a tournament; lower is better.</summary>
    public enum CompetitionResult
    {
        WIN = 0,
        FINAL = 1,
        SEMI = 2,
        QUARTER = 3,
        R16 = 4,
        GROUP = 5,
        NONE = 6,
    }

    public const int MaxSquadSize = 25;
    public const int MinSquadSize = 18;
    public const int MinKeeperCount = 3;

    /// <summary>Also the id of the country.</summary>
    public short AssociationID { get; set; }

    public string ShortName { get; set; } = "";

    public int FormationID { get; set; }

    public byte TacklingStyle { get; set; }

    public byte Mentality { get; set; }

    public byte PassingStyleID { get; set; }

    public byte AttackingStyle { get; set; }

    public byte TempoID { get; set; }

    public byte PressingID { get; set; }

    /// <summary>
    /// The id of the manager: 0 for the user, -1 while the post is vacant. In the shipped data everything below 1 means none.
    /// </summary>
    public int ManagerID { get; set; }

    public string HomeColour1 { get; set; } = "";

    public string HomeColour2 { get; set; } = "";

    public string AwayColour2 { get; set; } = "";

    public string AwayColour1 { get; set; } = "";

    public int KitID { get; set; }

    public int AwayKitID { get; set; }

    public string KitDesignID { get; set; } = "";

    public string KitDesignAwayID { get; set; } = "";

    public int StadiumID { get; set; }

    public PhotoFileURL photoFile { get; set; } = new();

    public PlayerSquad Squad { get; set; } = new(GameMode.International);

    public CompetitionResult CurrentExpectation { get; set; } = CompetitionResult.NONE;

    /// <summary>Until then nobody may change the squad.</summary>
    public DateTime SquadSelectionLockedEnd { get; set; }

    /// <summary>Until then the players are away from their clubs.</summary>
    public DateTime InternationalDutyEnd { get; set; }

    public CountryData CountryData => Game.GetInstance().g_CountryData[AssociationID];

    /// <summary>The name that a data pack gives the team, else the name of its country in the chosen language.</summary>
    public string Name => ShortName == "" || ShortName == CountryData.Name ? CountryData.GetName(AssociationID) : ShortName;

    /// <summary>The team's name; for a country without a team its own.</summary>
    public static string GetName(int country) =>
        Game.TryGetInternationalTeam(country, out var team) ? team.Name : CountryData.GetName(country);

    public string Code => CountryData.Code;

    public int ContinentID => CountryData.ContinentId;

    public string LogoFilename
    {
        get => photoFile.PhotoFileName;
        set => photoFile.PhotoFileName = value;
    }

    public int Rating => Squad.AverageRating;

    public bool IsSquadSelectionLocked => Game.GetInstance().CurrentDate < SquadSelectionLockedEnd;

    public bool IsOnInternationalDuty => Game.GetInstance().CurrentDate < InternationalDutyEnd;

    public void LoadNamePack(string shortName, string imageUrl)
    {
        ShortName = shortName;
        LogoFilename = imageUrl;
    }
}
