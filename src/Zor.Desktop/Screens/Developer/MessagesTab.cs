using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Lists every text of the game in the chosen language, shows messages and commentary in their context, and lets a developer change them.
/// </summary>
public sealed class MessagesTab : DeveloperTab
{
    /// <summary>The entry of the list that shows the texts without a translation.</summary>
    private const string Untranslated = "Not translated";

    public override string Name => "Texts";

    public override Control Draw()
    {
        var editor = new Panel { Margin = new Avalonia.Thickness(24, 0, 0, 0) };
        var letter = new Decorator();
        var list = new DataSheet(("Where", 260), ("Key", 300), ("Text", 0)) { Rows = Rows() };
        list.Chosen += row =>
        {
            editor.Children.Clear();
            editor.Children.Add(Editor(row[1], list, text => letter.Child = Letter(row[1], text, () => letter.Child = null)));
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
        return new DockPanel
        {
            Children =
            {
                head,
                editor,
                new Panel { Children = { list, letter } },
            },
        };
    }

    private static string[][] Rows()
    {
        if (LanguageSource.IsEnglish || ContentFile.Folder == null)
            return [.. TextPlaces.All];
        var own = LanguageSource.Own;
        return [.. TextPlaces.All.Select(row => own.ContainsKey(row[1]) ? row : [$"{Untranslated}: {row[0]}", row[1], row[2]])];
    }

    /// <summary>The message that a sentence belongs to, as the inbox shows it.</summary>
    private static MessageDetails? Letter(string key, string text, Action close)
    {
        if (TextPlaces.TemplateOf(key) is not { } template)
            return null;
        var player = World.Game.clubData(World.Game.GetCurrentUserClubID())?.squad.playerData.FirstOrDefault();
        // The title and the text at the same index belong to the same message.
        int place = Math.Max(template.TitleStrings.FindIndex(Has), template.TextStrings.FindIndex(Has));
        string title = First(template.TitleStrings),
            body = template.TextStrings.Exists(Has) ? key : First(template.TextStrings);
        var message = new Message
        {
            Date = Game.CurrentDate,
            SubType = template.SubType,
            title = TextPlaces.InContext(title, Read(title)),
            Text = TextPlaces.InContext(body, Read(body)),
        };
        if (template.SubType == MessageSubType.Player && player != null)
            message.Player = new PlayerMessage { PlayerId = player.Id };
        return new MessageDetails(Hub, message, compact: true, close, close);

        bool Has(TextStringDictionary wording) => wording.value.Contains(key);

        string First(List<TextStringDictionary> wordings) => (wordings.ElementAtOrDefault(place) ?? wordings[0]).value[0];

        string Read(string part) => part == key ? text : Translation.GetText(TextKey.Unchecked(part));
    }

    private static Control Editor(string key, DataSheet list, Action<string> showLetter)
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
            Condition(key),
            TextPlaces.TemplateOf(key) is { } template
                ? Pose.Column(
                    12,
                    Pose.Text(Describe(template), "t2", "wrap"),
                    Do("As the inbox shows it", () => showLetter(field.Text ?? ""))
                )
                : new Panel(),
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

    private static string Describe(MessageTemplate template) =>
        $"{template.TemplateID}: type {template.Type}, about a {template.SubType.ToString().ToLowerInvariant()}, {template.TitleStrings.Count} titles, "
        + $"{template.TextStrings.Count} texts ({string.Join(", ", template.TextStrings.Select(wording => wording.key))}), "
        + (template.HasResponses ? $"answers {string.Join(", ", template.Responses.Select(answer => answer.Text))}" : "no answers");

    /// <summary>
    /// When a line of the commentary is said. Each press on a condition requires it, then its opposite, then neither; the next match
    /// follows that.
    /// </summary>
    private static Control Condition(string key)
    {
        if (cActionCommentary.All.FirstOrDefault(one => one.Find(key) != null) is not { } table)
            return new Panel();
        var words = new WrapPanel { ItemSpacing = 6, LineSpacing = 6 };
        Fill();
        return words;

        void Fill()
        {
            var line = table.Find(key)!.Value;
            words.Children.Clear();
            words.Children.Add(Pose.Text($"Said of a {table.Name.ToLowerInvariant()}", "t2"));
            foreach (var (name, bit) in table.Conditions)
            {
                bool isAsked = (line.mask & bit) != 0,
                    isWanted = (line.flags & bit) != 0;
                var word = Pose.Button(isAsked && !isWanted ? $"not {name}" : name, () => Turn(line, bit), "small");
                word.Opacity = isAsked ? 1 : .45;
                words.Children.Add(word);
            }
            words.Children.Add(Do("Write the condition into the sources", () => Write(line)));
        }

        // "Off" has no opposite that could be required.
        void Turn(cEditCommentary line, int bit)
        {
            table.Change(
                (line.mask & bit) == 0 ? line with { mask = line.mask | bit, flags = line.flags | bit }
                : (line.flags & bit) != 0 && bit != cMakeCommentary.OFF ? line with { flags = line.flags & ~bit }
                : line with { mask = line.mask & ~bit, flags = line.flags & ~bit }
            );
            Fill();
        }

        void Write(cEditCommentary line)
        {
            string? fault = CommentarySource.Write(table, line);
            Say(fault ?? $"Written to the table of the {table.Name}", fault == null ? ToastKind.Good : ToastKind.Bad);
        }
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
