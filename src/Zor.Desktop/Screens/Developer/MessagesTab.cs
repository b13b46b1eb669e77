using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Every sentence of the game, messages and commentary in their context, to be changed and read again at once.</summary>
public sealed class MessagesTab : DeveloperTab
{
    public override string Name => "Texts";

    public override Control Draw()
    {
        var editor = new Panel { Margin = new Avalonia.Thickness(24, 0, 0, 0) };
        var list = new DataSheet(("Where", 260), ("Key", 300), ("Text", 0)) { Rows = [.. TextPlaces.All] };
        list.Chosen += row =>
        {
            editor.Children.Clear();
            editor.Children.Add(Editor(row[1], list));
        };
        var trial = Do("Send every message on a copy", () => TryAll());
        trial.Margin = new Avalonia.Thickness(0, 0, 0, 12);
        DockPanel.SetDock(trial, Dock.Top);
        DockPanel.SetDock(editor, Dock.Bottom);
        return new DockPanel { Children = { trial, editor, list } };
    }

    private static Control Editor(string key, DataSheet list)
    {
        var preview = new RichText { Text = TextPlaces.InContext(key, Translation.GetText(TextKey.Unchecked(key))) };
        var field = new TextBox
        {
            Text = Translation.GetText(TextKey.Unchecked(key)),
            AcceptsReturn = true,
            TextWrapping = Avalonia.Media.TextWrapping.Wrap,
            MaxHeight = 120,
        };
        field.TextChanged += (_, _) => preview.Text = TextPlaces.InContext(key, field.Text ?? "");
        // A published game has no sources to write to.
        if (ContentFile.Folder == null)
            return Pose.Box(key, preview);
        return Pose.Box(
            key,
            field,
            preview,
            Pose.Text(TextPlaces.ConditionOf(key), "t2"),
            Do(
                "Write it into the game's texts",
                () =>
                {
                    if (ContentFile.Of("texts/en_EN.json").Write(key, field.Text ?? "") is { } fault)
                    {
                        Say(fault, ToastKind.Bad);
                        return;
                    }
                    Translation.LoadTranslationFromFile();
                    list.Rows = [.. TextPlaces.All];
                    Say("Written to content/texts", ToastKind.Good);
                }
            )
        );
    }

    private static void TryAll()
    {
        List<string> findings = [];
        _ = Background.Watch(
            TrialRun.OnACopy(
                () => findings = MessageTrial.TestCreation(),
                "Writing every message",
                () =>
                {
                    foreach (string finding in findings)
                        Debug.LogWarning(finding);
                    Say(findings.Count == 0 ? "All messages can be written" : $"{findings.Count} findings, the first: {findings[0]}");
                }
            )
        );
    }
}
