namespace Zor.Core;

/// <summary>Wages are stored and told by the week.</summary>
public static class Wages
{
    /// <summary>The short text of a weekly wage, the same on all pages.</summary>
    public static string Short(double aWeek) => MonetaryHelpers.GetValueTextPrecise(aWeek, true);
}
