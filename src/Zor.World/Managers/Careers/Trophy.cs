namespace Zor.World;

/// <summary>A trophy that a team has won once or several times.</summary>
public sealed class Trophy
{
    private const string Unknown = "N/A";

    public Trophy() { }

    /// <summary>A trophy that the team has won for the first time, in this season.</summary>
    public Trophy(TrophyType type, int compID, string trophyID, string imagePath, string season)
    {
        Type = type;
        CompID = compID;
        TrophyID = trophyID;
        TrophyImagePath = imagePath;
        TimesWon = 1;
        SeasonsWon.Add(season);
    }

    public Trophy(Trophy baseTrophy)
    {
        Type = baseTrophy.Type;
        CompID = baseTrophy.CompID;
        TrophyID = baseTrophy.TrophyID;
        TrophyImagePath = baseTrophy.TrophyImagePath;
        TimesWon = baseTrophy.TimesWon;
        SeasonsWon = [.. baseTrophy.SeasonsWon];
    }

    public enum TrophyType
    {
        League = 0,
        Cup = 1,
        Continental = 2,
    }

    /// <summary>The trophy's id, the same for every win of a competition.</summary>
    public string TrophyID { get; set; } = "";

    public string TrophyImagePath { get; set; } = "";

    public int TimesWon { get; set; }

    public List<string> SeasonsWon { get; set; } = [];

    public TrophyType Type { get; set; }

    public int CompID { get; set; }

    public string GetCurrentWinnerClubName() =>
        Type switch
        {
            TrophyType.League => LeagueData.GetLastWinnerClubName(CompID),
            TrophyType.Cup => CupData.GetLastWinnerClubName(CompID),
            TrophyType.Continental => Competition.GetLastWinnerClubName(CompID),
            _ => Unknown,
        };
}
