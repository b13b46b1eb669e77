namespace Zor.Core;

/// <summary>Holds the one career that is open, for rules that cannot be handed it.</summary>
public static class Career
{
    private static ICareer? current;

    public static bool Exists => current != null;

    public static ICareer Current
    {
        get =>
            current
            ?? throw new InvalidOperationException("No career is open: set Career.Current before asking for its chance or its dates.");
        set => current = value;
    }

    public static void Close() => current = null;
}
