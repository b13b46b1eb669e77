namespace Zor.World;

/// <summary>Something wrong with a career, and the day on which it was seen.</summary>
public sealed record RunFinding(DateTime Date, string Text)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Date:yyyy-MM-dd HH:mm}: {Text}");
}
