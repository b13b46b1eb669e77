namespace Zor.World;

/// <summary>What players and managers have in common.</summary>
public partial class PersonData
{
    /// <summary>0 marks an empty record.</summary>
    public int Id { get; set; }

    public string Forename { get; set; } = "Unknown";

    public string Surname { get; set; } = "Manager";

    /// <summary>The nationality.</summary>
    public short CountryDataID { get; set; }

    public PhotoFileURL photoFileName { get; set; } = new();

    public string PhotoFileName
    {
        get => photoFileName.PhotoFileName;
        set => photoFileName.PhotoFileName = value;
    }

    public DateTime DateOfBirth { get; set; }

    public string Name => Forename + " " + Surname;

    public string FullName => Forename is "" || Surname is "" ? Id.ToString(CultureInfo.InvariantCulture) : Name;

    public string ShortName => Forename is "" ? Surname : Forename[..1] + ". " + Surname;

    public CountryData CountryData() => Game.GetInstance().g_CountryData[CountryDataID];

    /// <summary>The age in whole years. Before the year of the shipped data it is counted up to that data's reference date.</summary>
    public int Age
    {
        get
        {
            var today = Game.GetInstance().CurrentDate;
            return YearsAt(today < Game.GameStartDate && today.Year < Game.GameStartDate.Year ? Game.GameStartDate : today);
        }
    }

    public byte AgeAtDate(DateTime theDate) => unchecked((byte)(theDate == DateTime.MinValue ? Age : YearsAt(theDate)));

    private int YearsAt(DateTime date) => YearsBetween(DateOfBirth, date);

    /// <summary>Whole years.</summary>
    internal static int YearsBetween(DateTime birth, DateTime date)
    {
        var (year, month, day) = DateOnly.FromDateTime(date);
        var (birthYear, birthMonth, birthday) = DateOnly.FromDateTime(birth);
        bool birthdayToCome = month < birthMonth || month == birthMonth && day < birthday;
        return year - birthYear - (birthdayToCome ? 1 : 0);
    }
}
