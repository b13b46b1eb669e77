namespace Zor.World;

public partial class Club
{
    private const int HighestSquadNo = 99;

    public Club() { }

    public Club(DataRow row)
    {
        ID = row.Short(0);
        CountryDataID = row.Short(2);
        StadiumDataID = row.Short(3);
        YearFounded = row.Short(4);
        Reputation = row.Byte(5);
        Conference = (LeagueConference)row.Int(6);
        OrigFanbase = CurrentFanbase = row.Int(7);
        HomeColour1 = row.Text(8);
        HomeColour2 = row.Text(9);
        AwayColour1 = row.Text(10);
        AwayColour2 = row.Text(11);
        KitID = row.Short(12);
        AwayKitID = row.Short(13);
        KitDesignFilename = row.Text(14);
        KitDesignAwayFilename = row.Text(15);
        ClubDataID = row.Short(18);
        // Names come from data packs.
        Name = $"Club {ClubDataID}";
        TeamFormation = row.Byte(19);
        TacklingStyle = row.Byte(20);
        Mentality = row.Byte(21);
        PassingStyleID = row.Byte(22);
        AttackingStyle = row.Byte(23);
        TempoID = row.Byte(24);
        PressingID = row.Byte(25);
        Captain = row.Short(26);
        ViceCaptain = row.Short(27);
        CoEfficient = row.Byte(28);
        OrigAverageRating = row.Byte(30);
        TopPlayers = [row.Short(31), row.Short(32), row.Short(33)];
        if (FormationData.invalidFormationIds.Contains(TeamFormation))
            AssignValidFormationID();
        AvailableSquadNo = Enumerable.Range(1, HighestSquadNo).Select(number => (byte)number).ToList();
        squad.ClubId = ID;
    }
}
