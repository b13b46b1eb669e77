using Zor.Core;

namespace ME;

/// <summary>A change of tactics that was asked for keeps waiting.</summary>
[Pending("The break in play in which changes of tactics and substitutions are made, and making the match anew from there.")]
internal static class InstructionWindow
{
    public static void Open(cMatch match) => _ = match;
}
