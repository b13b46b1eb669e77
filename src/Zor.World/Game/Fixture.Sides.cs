namespace Zor.World;

public partial class Fixture
{
    public short HomeTeamID => TeamIDs[0];

    public short AwayTeamID => TeamIDs[1];

    public byte homeScore => score[0];

    public byte awayScore => score[1];

    public bool IsPlayed => isPlayed;

    public bool IsClubMode => MatchType == (int)GameMode.Club;

    public bool IsForSpecificTeam(int id) => HomeTeamID == id || AwayTeamID == id;

    /// <summary>0 for a club that does not play.</summary>
    public short OpponentId(short clubId) => clubId == HomeTeamID ? AwayTeamID : clubId == AwayTeamID ? HomeTeamID : (short)0;
}
