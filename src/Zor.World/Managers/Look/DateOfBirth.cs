namespace Zor.World;

/// <summary>When the user was born, to the month; it goes with him from career to career.</summary>
public static class DateOfBirth
{
    public const int LastYear = 2020,
        FirstYear = 1900;

    /// <summary>The kinds of managers differ in age, and one who has chosen none yet is young.</summary>
    private static int UsualYear =>
        UserManagerProfileController.GetUserManagerProfileCurrent().BaseManagerType switch
        {
            ManagerType.TacticalManager => 1965,
            ManagerType.SuitManager => 1978,
            ManagerType.TrainingManager => 1985,
            _ => 2000,
        };

    /// <summary>0 for January.</summary>
    public static int Month
    {
        get => Math.Clamp(Settings.GetInt(Constants.PREFS_DOB_MONTH), 0, 11);
        set => Settings.SetInt(Constants.PREFS_DOB_MONTH, value);
    }

    /// <summary>How many years before the last that is offered.</summary>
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
