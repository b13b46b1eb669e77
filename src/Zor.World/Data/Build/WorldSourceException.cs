namespace Zor.World;

/// <summary>The sources of the world hold faults that no world can be drawn from; each is named with its file.</summary>
public sealed class WorldSourceException(IReadOnlyList<string> faults) : Exception(string.Join(Environment.NewLine, faults))
{
    public IReadOnlyList<string> Faults { get; } = faults;
}
