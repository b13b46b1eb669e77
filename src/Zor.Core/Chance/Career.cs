namespace Zor.Core;

/// <summary>Gives access to the open career, for code that does not get it as a parameter.</summary>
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
