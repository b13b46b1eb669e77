namespace Zor.World;

/// <summary>The month and year of the user's birth, the same in all his careers.</summary>
public static class DateOfBirth
{
    public const int LastYear = 2020,
        FirstYear = 1900;

    /// <summary>The year of birth before the user has set one.</summary>
    private const int UsualYear = 2000;

    /// <summary>The month, 0 for January.</summary>
    public static int Month
    {
        get => Math.Clamp(Settings.GetInt(Constants.PREFS_DOB_MONTH), 0, 11);
        set => Settings.SetInt(Constants.PREFS_DOB_MONTH, value);
    }

    /// <summary>The year, counted back from the latest one that can be chosen.</summary>
    public static int Year
    {
        get =>
            Settings.HasKey(Constants.PREFS_DOB_YEAR)
                ? Math.Clamp(Settings.GetInt(Constants.PREFS_DOB_YEAR), 0, LastYear - FirstYear)
                : LastYear - UsualYear;
        set => Settings.SetInt(Constants.PREFS_DOB_YEAR, value);
    }

    public static DateTime GetSelectedDate() => new(LastYear - Year, Month + 1, 1);

    public static int AgeOn(DateTime day)
    {
        var birth = GetSelectedDate();
        return day.Year - birth.Year - (day.Month < birth.Month ? 1 : 0);
    }
}
