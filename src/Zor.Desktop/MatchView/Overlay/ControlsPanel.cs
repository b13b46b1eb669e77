using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using ME;

namespace Zor.Desktop;

/// <summary>The settings for watching matches. Every choice takes effect at once.</summary>
public sealed class ControlsPanel : MatchPanel
{
    private static readonly int[] Highlights = [SeController.HIGHLIGHT_KEY, SeController.HIGHLIGHT_EXTENDED, SeController.HIGHLIGHT_FULL];

    private readonly StackPanel rows = new() { Spacing = 12, Margin = new Thickness(16, 0, 16, 8) };

    /// <param name="changed">Called when another kind of picture may be needed.</param>
    public ControlsPanel(WatchedMatch match, bool compact, Action changed)
        : base(match, "match-controls", compact)
    {
        Choose(
            "highlights",
            ["highlights-key", "highlights-extended", "all"],
            Array.IndexOf(Highlights, MatchSettings.HighlightMode),
            chosen => Controller.SetHighlightMode(Highlights[chosen])
        );
        if (MatchScenes.Has3D)
        {
            Choose(
                "match-view",
                ["view-3d", "view-2d"],
                (int)MatchSettings.View - 1,
                chosen =>
                {
                    MatchSettings.View = (MatchViewType)(chosen + 1);
                    changed();
                }
            );
            Choose(
                "highlight-view",
                ["view-3d", "view-2d"],
                (int)MatchSettings.HighlightView - 1,
                chosen =>
                {
                    MatchSettings.HighlightView = (MatchViewType)(chosen + 1);
                    changed();
                }
            );
            Choose(
                "camera-mode",
                [.. PlayCamera.All.Select(camera => camera.Name)],
                PlayCamera.Chosen,
                chosen => MatchSettings.Camera = (CameraMode)chosen
            );
            Turn("replays", MatchSettings.HasReplays, isOn => MatchSettings.HasReplays = isOn);
            Choose(
                "menu-options-graphics",
                ["intensity-low", "intensity-medium", "intensity-high"],
                (int)SceneController.CurrentQualityLevel,
                chosen => SceneController.SetQualityLevel((QualityLevel)chosen)
            );
            Turn("shadows", SettingsToggles.ShadowsAreOn, SettingsToggles.SetShadows);
        }
        else if (Stage.Current?.Scene.WhyFlat is { } reason)
            rows.Children.Add(
                new TextBlock { Classes = { "t2", "wrap" }, Text = Translation.GetText("matches-from-above", ("Reason", reason)) }
            );
        Turn("sounds", SettingsToggles.SfxIsOn, SettingsToggles.SetSfx);
        Choose(
            "player-names",
            ["off", "names-on-ball", "names-all"],
            MatchSettings.PlayerNames,
            chosen => MatchSettings.PlayerNames = chosen
        );
        if (MatchScenes.Has3D)
            Turn("player-fitness", MatchSettings.ShowsFitness, isOn => MatchSettings.ShowsFitness = isOn);
        Turn("match-waits", MatchSettings.WaitsForUser, isOn => MatchSettings.WaitsForUser = isOn);
        Turn("quick-goals", MatchSettings.QuickGoals, isOn => MatchSettings.QuickGoals = isOn);
        if (MatchScenes.Has3D)
            Turn("quick-replays", MatchSettings.QuickReplays, Controller.ShowQuickReplays);
        Add(new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }, fills: true);
    }

    public override void Refresh() { }

    private void Choose(TextKey name, TextKey[] choices, int chosen, Action<int> set) =>
        rows.Children.Add(
            new StepBar(Translation.GetText(name), [.. choices.Select(choice => Translation.GetText(choice))], Math.Max(0, chosen), set)
        );

    private void Turn(TextKey key, bool isOn, Action<bool> set) => rows.Children.Add(SwitchRow(key, isOn, set));
}
