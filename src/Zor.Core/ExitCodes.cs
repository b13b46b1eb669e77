namespace Zor.Core;

/// <summary>The exit codes of the game's programs, for scripts.</summary>
public static class ExitCodes
{
    public const int Success = 0;

    /// <summary>The work was done and found something wrong.</summary>
    public const int Findings = 1;

    public const int WrongUse = 2;

    /// <summary>The machine lacks something: a display, a package, a folder to write to.</summary>
    public const int MachineLacks = 3;
}
