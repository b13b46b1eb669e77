namespace Zor.Tools;

/// <summary>The console program for people who work on the game.</summary>
public static class Program
{
    public static int Main(string[] args) => 2;
}
