namespace Zor.World;

/// <summary>What players and managers have in common.</summary>
public partial class PersonData
{
    /// <summary>The mean length of a year, and by how many days a birthday can lie beside a whole number of them.</summary>
    private const double DaysOfYear = 365.2425,
        AroundBirthday = 4;

    /// <summary>0 marks an empty record.</summary>
    public int Id { get; set; }

    public string Forename { get; set; } = "Unknown";

    /// <summary>The surname as it stands alone.</summary>
    public string Surname
    {
        get =>
            CountryDataID == Association.NetherlandsID && WrittenSurname is [>= 'a' and <= 'z', ..]
                ? char.ToUpperInvariant(WrittenSurname[0]) + WrittenSurname[1..]
                : WrittenSurname;
        set => WrittenSurname = value;
    }

    /// <summary>The surname as it stands in data and after a forename. Only <see cref="DutchSurnames"/> make a difference.</summary>
    public string WrittenSurname { get; set; } = "Manager";

    /// <summary>The nationality.</summary>
    public short CountryDataID { get; set; }

    public PhotoFileURL photoFileName { get; set; } = new();

    public string PhotoFileName
    {
        get => photoFileName.PhotoFileName;
        set => photoFileName.PhotoFileName = value;
    }

    public DateTime DateOfBirth { get; set; }

    public string Name => Forename + " " + WrittenSurname;

    public string FullName => Forename is "" || Surname is "" ? Id.ToString(CultureInfo.InvariantCulture) : Name;

    public string ShortName => Forename is "" ? Surname : Forename[..1] + ". " + WrittenSurname;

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
        var (today, first) = (DateOnly.FromDateTime(date), DateOnly.FromDateTime(birth));
        // Ages are asked for millions of times a season. Except around a birthday, the number of days tells them without the calendar.
        int days = today.DayNumber - first.DayNumber,
            years = (int)(days / DaysOfYear);
        if (days - years * DaysOfYear is > AroundBirthday and < DaysOfYear - AroundBirthday)
            return years;
        var (year, month, day) = today;
        var (birthYear, birthMonth, birthday) = first;
        bool birthdayToCome = month < birthMonth || month == birthMonth && day < birthday;
        return year - birthYear - (birthdayToCome ? 1 : 0);
    }
}
