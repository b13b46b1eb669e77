using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Every sentence of the game in the language that is spoken, messages and commentary in their context, to be changed and read again at once.</summary>
public sealed class MessagesTab : DeveloperTab
{
    /// <summary>Leads to them in the list.</summary>
    private const string Untranslated = "Not translated";

    public override string Name => "Texts";

    public override Control Draw()
    {
        var editor = new Panel { Margin = new Avalonia.Thickness(24, 0, 0, 0) };
        var list = new DataSheet(("Where", 260), ("Key", 300), ("Text", 0)) { Rows = Rows() };
        list.Chosen += row =>
        {
            editor.Children.Clear();
            editor.Children.Add(Editor(row[1], list));
        };
        var zulu = new CheckBox { Content = "Every known text reads \"zzz\"", IsChecked = Constants.ZULU_MODE }.Id("Zulu");
        zulu.IsCheckedChanged += (_, _) =>
        {
            Constants.ZULU_MODE = zulu.IsChecked == true;
            Hub.Frame.Refresh();
            list.Rows = Rows();
        };
        var head = Line(Do("Send every message on a copy", () => TryAll()), zulu);
        head.Margin = new Avalonia.Thickness(0, 0, 0, 12);
        DockPanel.SetDock(head, Dock.Top);
        DockPanel.SetDock(editor, Dock.Bottom);
        return new DockPanel { Children = { head, editor, list } };
    }

    private static string[][] Rows()
    {
        if (LanguageSource.IsEnglish || ContentFile.Folder == null)
            return [.. TextPlaces.All];
        var own = LanguageSource.Own;
        return [.. TextPlaces.All.Select(row => own.ContainsKey(row[1]) ? row : [$"{Untranslated}: {row[0]}", row[1], row[2]])];
    }

    private static Control Editor(string key, DataSheet list)
    {
        var preview = new RichText { Text = TextPlaces.InContext(key, Translation.GetText(TextKey.Unchecked(key))) };
        // A published game has no sources to write to.
        if (ContentFile.Folder == null)
            return Pose.Box(key, preview);
        string english = LanguageSource.English.GetValueOrDefault(key, "");
        var field = new TextBox
        {
            Text = LanguageSource.Own.GetValueOrDefault(key, english),
            AcceptsReturn = true,
            TextWrapping = Avalonia.Media.TextWrapping.Wrap,
            MaxHeight = 120,
        };
        field.TextChanged += (_, _) => preview.Text = TextPlaces.InContext(key, field.Text ?? "");
        return Pose.Box(
            key,
            Pose.Text(LanguageSource.IsEnglish ? "" : english, "t2", "wrap"),
            field,
            preview,
            Pose.Text(TextPlaces.ConditionOf(key), "t2"),
            Do(
                "Write it into the game's texts",
                () =>
                {
                    if (LanguageSource.Write(key, field.Text ?? "") is { } fault)
                    {
                        Say(fault, ToastKind.Bad);
                        return;
                    }
                    Translation.LoadTranslationFromFile();
                    list.Rows = Rows();
                    Say($"Written to content/{LanguageSource.Name}", ToastKind.Good);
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
