using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Switches that only developers see; their words are not translated.</summary>
public static class DeveloperToggles
{
    /// <summary>Watches matches on the fast 2D pitch.</summary>
    public static bool debugFast2DPitchEngine { get; set; }

    extension(Settings)
    {
        /// <summary>Off, win, lose, draw, and round again.</summary>
        public static void ToggleForceResults(TextBlock buttonText)
        {
            Game.debugForceResults = Game.debugForceResults switch
            {
                Game.DebugForceResults.OFF => Game.DebugForceResults.WIN,
                Game.DebugForceResults.WIN => Game.DebugForceResults.LOSE,
                Game.DebugForceResults.LOSE => Game.DebugForceResults.DRAW,
                Game.DebugForceResults.DRAW => Game.DebugForceResults.OFF,
                var unknown => unknown,
            };
            buttonText.Text = Settings.GetForceResultsText();
        }

        public static string GetForceResultsText() =>
            Game.debugForceResults switch
            {
                Game.DebugForceResults.OFF => "OFF",
                Game.DebugForceResults.WIN => "ALWAYS WIN",
                Game.DebugForceResults.LOSE => "ALWAYS LOSE",
                Game.DebugForceResults.DRAW => "ALWAYS DRAW",
                _ => "ERROR",
            };

        public static void ToggleMatchdayType(TextBlock matchTypeText, ManagedClub club)
        {
            club.MatchdayType = club.MatchdayType == MatchdayType.EngineQuick ? MatchdayType.Full3D : MatchdayType.EngineQuick;
            matchTypeText.Text = club.MatchdayType == MatchdayType.EngineQuick ? "Quick Engine" : "3D Pitch";
        }

        public static void ToggleFast2DPitchEngine(TextBlock buttonText)
        {
            debugFast2DPitchEngine = !debugFast2DPitchEngine;
            buttonText.Text = debugFast2DPitchEngine ? "ON" : "OFF";
        }
    }
}
