namespace Zor.World;

/// <summary>What a month of the season should bring and cost; the wages of players are among the costs.</summary>
public readonly record struct ForecastMonth(DateTime Start, double Income, double Outgoings, double Wages)
{
    public double Result => Income - Outgoings;
}
