namespace Zor.World;

public partial class InternationalTeam
{
    public InternationalTeam() { }

    public InternationalTeam(DataRow row)
    {
        AssociationID = row.Short(0);
        FormationID = row.Int(1);
        TacklingStyle = row.Byte(2);
        Mentality = row.Byte(3);
        PassingStyleID = row.Byte(4);
        AttackingStyle = row.Byte(5);
        TempoID = row.Byte(6);
        PressingID = row.Byte(7);
        ManagerID = row.Int(8);
        HomeColour1 = row.Text(9);
        HomeColour2 = row.Text(10);
        AwayColour1 = row.Text(11);
        AwayColour2 = row.Text(12);
        KitID = row.Short(13);
        AwayKitID = row.Short(14);
        KitDesignID = row.Text(15);
        KitDesignAwayID = row.Text(16);
        StadiumID = row.Short(17);
    }
}
