using System.Globalization;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Numbers typed and stepped, bars that fill, screens side by side, and the explanations of instructions.</summary>
public sealed class InputPage : IGalleryPage
{
    private static readonly (InstructionType Type, TextKey Title)[] Titles =
    [
        (InstructionType.Width, "tactics-width"),
        (InstructionType.Mentality, "inst-mentality"),
        (InstructionType.Tempo, "inst-tempoid"),
        (InstructionType.CreativeStyle, "tactics-creativity"),
        (InstructionType.FormationFluidity, "tactical-option-formation-fluidity"),
        (InstructionType.Workrate, "tactical-option-workrate"),
        (InstructionType.Passing, "inst-passingstyleid"),
        (InstructionType.Wingers, "wide-play"),
        (InstructionType.CounterAttack, "tactical-option-counter-attack"),
        (InstructionType.PressingStyle, "inst-pressingid"),
        (InstructionType.Tackle, "inst-tacklingstyle"),
        (InstructionType.Backline, "tactics-backline"),
    ];

    public string Name => "Input";

    public int Order => 20;

    public IReadOnlyList<GalleryScene> Scenes => [new("explanation", () => ((InfoTooltip)Node.Find("Instruction/Info")!).Press())];

    public Control Wide() =>
        WithExplanations(Pose.Page([Keypad(), Toggles()], [Money(1_234_567, 2_000_000), Money(500, 0), Bars()], [Group(), Instructions()]));

    public Control Compact() =>
        WithExplanations(
            new ScrollViewer
            {
                Content = Pose.Page([Keypad(), Toggles(), Bars()], [Money(1_234_567, 2_000_000), Money(500, 0), Group(), Instructions()]),
            }
        );

    private static Panel WithExplanations(Control page) =>
        new()
        {
            Children =
            {
                page,
                new InfoTooltipDisplay { MaxHeight = 560 },
            },
        };

    private static Control Keypad()
    {
        var amount = Pose.Text("£0", "xl");
        var pad = new NumPad();
        pad.SetMaximumValue(133_500);
        pad.OnValueChanged += value => amount.Text = "£" + value.ToString("N0", CultureInfo.InvariantCulture);
        foreach (int digit in (ReadOnlySpan<int>)[4, 1, 0, 0, 0])
            pad.OnClickNumberButton(digit);
        return Pose.Box("Keypad, up to £134,000", amount, pad);
    }

    private static Control Toggles() =>
        Pose.Box(
            "Settings",
            Toggle("Music", Settings.ToggleMusic, SettingsToggles.DrawMusic),
            Toggle("Sounds", Settings.ToggleSFX, SettingsToggles.DrawSFX),
            Toggle("Pictures", Settings.ToggleImages, SettingsToggles.DrawImages),
            Toggle("Shadows", Settings.ToggleShadows, SettingsToggles.DrawShadows),
            LessMotion(),
            TextSize()
        );

    private static Control LessMotion() =>
        Toggle(
            "Less motion",
            row =>
            {
                Comfort.LessMotion = !Comfort.LessMotion;
                DrawMotion(row);
            },
            DrawMotion
        );

    private static void DrawMotion(Control row)
    {
        row.Node<Switch>("Button").IsChecked = Comfort.LessMotion;
        row.Node<TextBlock>("Text").Text = Translation.GetText(Comfort.LessMotion ? "on" : "off");
    }

    private static StepBar TextSize()
    {
        var sizes = new StepBar(
            "Text size",
            [.. Comfort.TextSizes.Select(size => $"{size}%")],
            Comfort.TextSizes.Index().First(size => size.Item == Comfort.TextSize).Index
        );
        sizes.Chosen += index => Comfort.TextSize = Comfort.TextSizes[index];
        return sizes;
    }

    private static Control Toggle(string name, Action<Control> press, Action<Control> draw)
    {
        var button = new Switch();
        Avalonia.Automation.AutomationProperties.SetName(button, name);
        var text = Pose.Text("", "bold");
        Node.SetId(button, "Button");
        Node.SetId(text, "Text");
        var row = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,Auto,Auto"),
            ColumnSpacing = 12,
            Children = { Pose.Text(name, "t2"), text, button },
        };
        foreach (var part in row.Children)
            part.VerticalAlignment = VerticalAlignment.Center;
        Grid.SetColumn(text, 1);
        Grid.SetColumn(button, 2);
        button.OnPress(() => press(row));
        draw(row);
        return row;
    }

    private static Control Money(double amount, double limit)
    {
        var editor = new MoneyValueEditor { HorizontalAlignment = HorizontalAlignment.Left };
        editor.SetValue(amount, limit);
        return Pose.Box(editor.IsOverLimit ? "More than the club has" : "Money, within the balance", editor);
    }

    private static Control Bars()
    {
        var bars = new[] { 0f, .5f, 1f, 1.4f }
            .Select(part =>
            {
                var bar = new ProgressBar();
                bar.ShowAtOnce(part);
                return bar;
            })
            .ToArray();
        return Pose.Box(
            "Bars: empty, half, full, over full",
            [
                .. bars,
                Pose.Button(
                    "Fill anew",
                    () =>
                    {
                        foreach (var bar in bars)
                        {
                            float amount = bar.targetAmount;
                            bar.InstantUnfill();
                            bar.targetAmount = amount;
                        }
                    },
                    "small"
                ),
                Pose.Row(12, new LoadSpinner(), Simulating()),
            ]
        );
    }

    private static TextBlock Simulating()
    {
        var words = Pose.Text("Simulating Saturday’s matches", "t2");
        words.VerticalAlignment = VerticalAlignment.Center;
        return words;
    }

    private static Control Group()
    {
        var tabs = new Tabs
        {
            Items =
            {
                new Tab { Content = "World news" },
                new Tab { Content = "Overview" },
                new Tab { Content = "Inbox", Waiting = "3" },
            },
        };
        var group = new ScreenGroupHorizontal
        {
            Height = 120,
            Tabs = tabs,
            ClipToBounds = true,
        };
        foreach (
            string page in (ReadOnlySpan<string>)
                ["News of the whole football world", "The club on one page", "Messages that want an answer"]
        )
            group.Screens.Add(new Border { Classes = { "raise", "padded" }, Child = Pose.Text(page, "sub") });
        group.SetupScreens(1);
        var pages = new ScrollSnapRect(
            ((ReadOnlySpan<string>)["Drag it", "Or press a dot", "Or wait ten seconds"])
                .ToArray()
                .Select(page => new Border { Classes = { "raise", "padded" }, Child = Pose.Text(page, "sub") })
        )
        {
            Height = 96,
        };
        return Pose.Box("Screens side by side", tabs, group, pages);
    }

    private static Control Instructions() =>
        Pose.Box(
            "Instructions",
            Titles
                .Select(instruction =>
                {
                    var label = Pose.Text(Translation.GetText(instruction.Title));
                    var info = new InfoTooltip(instruction.Type, label.Text!);
                    Node.SetId(info, "Info");
                    DockPanel.SetDock(info, Dock.Right);
                    label.VerticalAlignment = VerticalAlignment.Center;
                    var row = new DockPanel { Children = { info, label } };
                    Node.SetId(row, "Instruction");
                    return row;
                })
                .ToArray<Control>()
        );
}
