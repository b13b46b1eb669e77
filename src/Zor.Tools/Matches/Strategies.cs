using ME;
using Zor.World;

namespace Zor.Tools;

/// <summary>The ready-made ways to play, by the names that a command line knows them by.</summary>
public static class Strategies
{
    /// <summary>In the order in which the game offers them.</summary>
    public static IReadOnlyList<string> Names { get; } =
    ["Play the channels", "From the back", "High Press", "Hold Ball", "Counter Attack", "Park Bus", "All out attack"];

    /// <returns>Null for a name that is none; case and hyphens don't matter.</returns>
    public static Action<cInstructions>? Find(string name)
    {
        name = name.Replace('-', ' ');
        if (name.Equals("None", StringComparison.OrdinalIgnoreCase))
            return _ => { };
        int at = Names.ToList().FindIndex(known => known.Equals(name, StringComparison.OrdinalIgnoreCase));
        return at < 0 ? null : inst => TacticsPresetController.InitPresetInstructions(inst)[at].Give(inst);
    }
}
