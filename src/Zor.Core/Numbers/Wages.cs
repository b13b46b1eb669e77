namespace Zor.Core;

/// <summary>Everybody is paid by the week. Where people name wages by the month, they are told and typed so.</summary>
public static class Wages
{
    /// <summary>A Brazilian year has thirteen payments of four weeks.</summary>
    private static int WeeksTold => AppState.CustomerLang == "pt_BR" ? 4 : 1;

    /// <summary>A week's wage as people name it.</summary>
    public static double Told(double aWeek) => aWeek * WeeksTold;

    /// <summary>What that is a week.</summary>
    public static double AWeek(double told) => told / WeeksTold;
}
