namespace Zor.World;

/// <summary>A fault in a career, and the day on which it was found.</summary>
public sealed record RunFinding(DateTime Date, string Text)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Date:yyyy-MM-dd HH:mm}: {Text}");
}
