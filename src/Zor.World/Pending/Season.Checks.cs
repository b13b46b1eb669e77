namespace Zor.World;

/// <remarks>Logs of seasons count as valid until they are checked.</remarks>
public partial class Season
{
    public static bool IsSeasonLogValid(int countryID, SeasonLog seasonLog) => true;

    public static void FixBrokenSeasonLog(int countryID, SeasonLog seasonLog)
    {
    }
}
