namespace ME;

/// <summary>A match that cannot start, with everything that is wrong with its input.</summary>
public sealed class MatchInputException(IReadOnlyList<string> faults) : Exception(string.Join(Environment.NewLine, faults))
{
    public IReadOnlyList<string> Faults { get; } = faults;
}
