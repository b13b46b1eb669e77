namespace Zor.Core;

/// <summary>Wages are stored by the week. In countries where people talk about monthly wages, the user sees and types those.</summary>
public static class Wages
{
    /// <summary>How many weeks of pay make up the wage that users see. In Brazil a year has thirteen payments of four weeks.</summary>
    private static int WeeksTold => AppState.CustomerLang == "pt_BR" ? 4 : 1;

    /// <summary>The wage that users see, from a weekly one.</summary>
    public static double Told(double aWeek) => aWeek * WeeksTold;

    /// <summary>The short text of the wage that users see, the same on all pages, from a weekly one.</summary>
    public static string Short(double aWeek) => MonetaryHelpers.GetValueTextPrecise(Told(aWeek), true);

    /// <summary>The weekly wage, from the one that users see.</summary>
    public static double AWeek(double told) => told / WeeksTold;
}
