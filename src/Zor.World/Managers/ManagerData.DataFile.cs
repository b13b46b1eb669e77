namespace Zor.World;

public partial class ManagerData
{
    public ManagerData(DataRow row)
        : this()
    {
        Id = row.Int(0);
        CountryDataID = row.Short(3);
        DateOfBirth = row.Date(4);
        ClubID = row.Short(5);
        ManagerDataID = row.Int(7);
        Rating = row.Byte(8);
        TeamFormation = row.Byte(9);
        PlayerDataID = row.Int(10);
    }
}
