namespace Zor.World;

public partial class Club
{
    /// <summary>The association that stands for having no club.</summary>
    public const short NoClubAssociationID = 2;

    public bool IsUserManaged => Game.IsUserClub(ID);

    public LeagueData League => LeagueData.GetLeagueData(LeagueID);

    public Association Association => Game.GetInstance().g_association[AssociationID];

    /// <summary>0 for a top division, 255 in a league that is not played.</summary>
    public byte Division =>
        Game.GetInstance().g_LeagueData.TryGetValue(LeagueID, out var league) ? unchecked((byte)(league.Division - 1)) : (byte)255;

    /// <summary>The club of a name or an id, null when there is none.</summary>
    public static Club? Find(string text) =>
        short.TryParse(text, CultureInfo.InvariantCulture, out short id)
            ? Game.clubData(id)
            : Game.GetInstance().g_ClubData.Values.FirstOrDefault(club => club.Name.Equals(text, StringComparison.OrdinalIgnoreCase));

    public static short GetClubDataID(short ID) => Game.clubData(ID)?.ClubDataID ?? 0;

    public static int GetStadiumDataID(short ID) => Game.clubData(ID)?.StadiumDataID ?? 0;

    /// <summary>The seats of the club's ground, including those built during the career; 0 without a ground.</summary>
    public static int GetStadiumSize(short clubID) =>
        GetStadiumDataID(clubID) switch
        {
            0 => 0,
            var ground => StadiumData.GetSizeOrig(ground) + Facilities.AddedStadiumSeats(clubID),
        };

    public static short GetAssociationID(short clubID) =>
        clubID == 0 ? NoClubAssociationID : Game.clubData(clubID)?.AssociationID ?? NoClubAssociationID;

    public static int GetLeagueDataId(short clubID) => Game.clubData(clubID)?.LeagueID ?? -1;

    public static PlayerSquad GetPlayers(short clubid) =>
        clubid == 0 ? new PlayerSquad(GameMode.Club) : Game.GetInstance().g_ClubData[clubid].squad;

    /// <summary>The continent of the club's association.</summary>
    public static short? GetContinentID(short clubID)
    {
        if (Game.clubData(clubID) is not { } club)
            return null;
        int continent = CountryData.GetContinent(club.AssociationID);
        return continent == 0 ? null : (short)continent;
    }

    public static bool AreRivals(short clubid1, short clubid2)
    {
        var clubs = Game.GetInstance().g_ClubData;
        return clubs[clubid1].Rivals.Contains(clubid2) || clubs[clubid2].Rivals.Contains(clubid1);
    }

    public bool AreBitterRivals(short clubid1)
    {
        if (clubid1 < 1)
            return false;
        if (BitterRivals.Contains(clubid1))
            return true;
        if (Game.clubData(clubid1) is { } other)
            return other.BitterRivals.Contains(ID);
        Debug.LogError("MANAGER ERROR RIVALS");
        return false;
    }

    public void InitLeagueData(LeagueData leagueData)
    {
        AssociationID = leagueData.AssociationID;
        LeagueID = leagueData.Id;
    }

    public void AssignValidFormationID() =>
        TeamFormation = TeamFormation switch
        {
            5 => 1,
            7 or 18 => 17,
            21 => 23,
            25 => 6,
            _ => 0,
        };
}
