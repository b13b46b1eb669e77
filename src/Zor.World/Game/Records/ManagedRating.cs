namespace Zor.World;

/// <summary>The rating that one of the user's players had on a date.</summary>
public sealed class ManagedRating
{
    public byte rating { get; set; }

    public DateTime timestamp { get; set; }
}
