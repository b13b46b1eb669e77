namespace Zor.World;

public partial class CupData
{
    private const string Uruguay = "URU";

    public CupData() { }

    public CupData(DataRow row)
    {
        CountryCode = row.Text(0);
        CupOrderIndex = row.Int(5);
        if (CountryCode == Uruguay)
        {
            // Uruguay's cup is the only one with the id 0. It gets the name of a cup that no data pack names.
            Name = CountryData.NameAfter(CountryData.GetCountryIDFromCode(Uruguay), "comp-cup-name");
            return;
        }
        Name = row.Text(1);
        LogoFilename = row.Text(2);
        CupDataID = row.Short(3);
        SubType = (CupTypeID)row.Int(4);
    }

    /// <summary>Reads the winners from pairs of club and year, newest first. The pair that is read last holds the cup.</summary>
    public void LoadCupHonors(List<short> honours)
    {
        if (honours.Count % 2 != 0)
            return;
        for (int i = honours.Count - 2; i >= 0; i -= 2)
        {
            short club = honours[i],
                year = honours[i + 1];
            if (year <= Game.GameStartDate.Year && !Honours.TryAdd(year, club))
                Debug.LogError($"Duplicate Cup Honours - ID:{CupDataID} Year:{year}");
        }
    }
}
