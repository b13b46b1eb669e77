using ME;
using Zor.World;

namespace Zor.Tools;

/// <summary>The ready-made styles of play, by their names on the command line.</summary>
public static class Strategies
{
    /// <summary>The names, in the order in which the game offers the styles.</summary>
    public static IReadOnlyList<string> Names { get; } =
    ["Play the channels", "From the back", "High Press", "Hold Ball", "Counter Attack", "Park Bus", "All out attack"];

    /// <returns>The instructions of a style; null for an unknown name. Case and hyphens don't matter.</returns>
    public static Action<cInstructions>? Find(string name)
    {
        name = name.Replace('-', ' ');
        if (name.Equals("None", StringComparison.OrdinalIgnoreCase))
            return _ => { };
        int at = Names.ToList().FindIndex(known => known.Equals(name, StringComparison.OrdinalIgnoreCase));
        return at < 0 ? null : inst => TacticsPresetController.InitPresetInstructions(inst)[at].Give(inst);
    }
}
