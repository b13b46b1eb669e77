using Zor.Core;

namespace ME;

/// <summary>Knows no injury, so that nobody is hurt.</summary>
[Pending("The injuries that the engine knows, and which of them end a player's match.")]
internal static class InjuryTable
{
    public static bool Contains(int id) => false;

    public static bool isMatchEnding(int id) => false;
}
