namespace Zor.World;

/// <summary>The awards of leagues and of the world.</summary>
[Pending("Awards: nobody is given any.")]
public static partial class Awards
{
    /// <summary>The prizes of a month or a year. Nobody gets one, but each month stands for itself.</summary>
    public static void Calculate()
    {
        if (Game.GetInstance().CurrentDate.Day == 1)
            PlayerCareerStats.ResetLatestMonthObject();
    }

    /// <summary>Tells the world who has won them.</summary>
    public static void Process()
    {
    }

    public static void CalculateAnnualContinentalAwards()
    {
    }

    public static void CalculateAnnualLeagueAwards(int associationId) => DebugZor.Log($"No awards for the season in {CountryData.GetCode(associationId)}.");
}
