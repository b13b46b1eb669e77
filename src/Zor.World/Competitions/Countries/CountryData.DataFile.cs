/*
 * Builds a country from a data row by column position. The row for friendlies returns early and
 * keeps the defaults elsewhere, such as continent 0.
 */
namespace Zor.World;

public partial class CountryData
{
    /// <summary>Stands for friendly matches, which belong to no country.</summary>
    public const int FriendlyID = 1;

    public CountryData() { }

    public CountryData(DataRow row)
    {
        if (row.Int(0) == FriendlyID)
        {
            Code = "N/A";
            Name = Nationality = "Friendly";
            return;
        }
        Code = row.Text(20);
        Name = row.Text(1);
        Nationality = row.Text(3);
        ContinentId = row.Int(4);
        Economy = row.Int(5);
        Latitude = row.Float(6);
        Longitude = row.Float(7);
        HomeColour1 = row.Text(14);
        // Needs Code, so it must come after that is read.
        Popular = PlayableList.Contains(Code);
        // Text that is not a whole number gives flag 0.
        FlagID = int.TryParse(row.Text(2), CultureInfo.InvariantCulture, out int flag) ? flag : 0;
    }
}
