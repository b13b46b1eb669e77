namespace Zor.World;

public partial class StadiumData
{
    public StadiumData() { }

    public StadiumData(DataRow row)
    {
        StadiumID = row.Int(0);
        Size = row.Int(2);
        Latitude = row.Text(4);
        Longitude = row.Text(5);
        CountryDataID = row.Int(6);
        StadiumDataID = row.Int(7);
    }
}
