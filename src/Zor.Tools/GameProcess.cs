using System.Diagnostics;

namespace Zor.Tools;

/// <summary>Another process of the tools, which the runtime treats as it treats the game.</summary>
internal static class GameProcess
{
    public static ProcessStartInfo Of(IEnumerable<string> arguments) =>
        new("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zor.Tools.dll"), .. arguments])
        {
            // The memory is looked after as in the game, or neither its size nor its pauses would be the player's.
            Environment =
            {
                ["DOTNET_gcServer"] = "0",
                ["DOTNET_gcConcurrent"] = "1",
                // Nor would a page open as fast as for him if all of its code were made as good as can be before it runs.
                ["DOTNET_TieredCompilation"] = "1",
            },
        };
}
