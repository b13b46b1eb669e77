using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Data;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Colours, type and every plain component in each of its states.</summary>
public sealed class ThemePage : IGalleryPage
{
    private static readonly (string Name, string First, string Second)[] Clubs =
    [
        ("Blue", "#1D4FD8", "#F4F7F5"),
        ("Amber", "#F0A01E", "#15171A"),
        ("White", "#FFFFFF", "#FFFFFF"),
        ("Black", "#000000", "#FFFFFF"),
        ("Yellow", "#FFEE00", "#0A7A3B"),
        ("Navy", "#101C40", "#E8B923"),
    ];

    public string Name => "Theme";

    public int Order => 0;

    public Control Wide() => new ScrollViewer { Content = Pose.Page(Colours(), Buttons(), Fields(), Messages()) };

    public Control Compact() => new ScrollViewer { Content = Pose.Page([.. Colours(), .. Fields()], [.. Buttons(), .. Messages()]) };

    private static Control[] Colours() =>
        [
            Pose.Box(
                "Surfaces",
                Swatches(
                    ("bg", Paint.Bg),
                    ("chrome", Paint.Chrome),
                    ("panel", Paint.Panel),
                    ("raise", Paint.Raise),
                    ("field", Paint.Field),
                    ("line", Paint.Line)
                )
            ),
            Pose.Box(
                "Accent, meaning, text",
                Swatches(
                    ("bib", Paint.Bib),
                    ("pos", Paint.Pos),
                    ("neg", Paint.Neg),
                    ("warn", Paint.Warn),
                    ("info", Paint.Info),
                    ("gold", Paint.Gold)
                ),
                Pose.Row(16, Pose.Text("Chalk text", "bold"), Pose.Text("Second text", "t2"), Pose.Text("Third text", "t3"))
            ),
            Pose.Box("Club colours, from the two colours of each club", Pose.Column(6, Clubs.Select(Club).ToArray<Control>())),
            Pose.Box(
                "Type",
                Pose.Column(
                    6,
                    Pose.Text("Display", "display"),
                    Pose.Text("Title XL 17:30", "xl"),
                    Pose.Text("Title of a dialog", "title"),
                    Pose.Text("Heading", "heading"),
                    Pose.Text("Subheading", "sub"),
                    Pose.Text("Panel title", "panelTitle"),
                    Pose.Text("Body text, figures line up: 1,117 and 4,040"),
                    Pose.Text("Small second line", "small", "t2"),
                    Pose.Text("Caption", "caption")
                )
            ),
        ];

    private static Control[] Buttons() =>
        [
            Pose.Box("Primary button", States("Confirm", "primary")),
            Pose.Box("Secondary button", States("Cancel")),
            Pose.Box(
                "Quiet, outlined, danger, icon, small",
                Pose.Row(
                    8,
                    Pose.Button("Skip", "quiet"),
                    Pose.Button("Details", "outline"),
                    Pose.Button("Release", "danger"),
                    Icon("Close"),
                    Pose.Button("Small", "small")
                )
            ),
            Pose.Box(
                "Tabs and segments",
                Tabs(false, 0),
                Tabs(true, 0),
                Pose.Row(16, Tabs(true, 1), new Tab { Content = "Keyboard" }.As(":focus-visible"))
            ),
            Pose.Box(
                "Menu open",
                new Border
                {
                    Classes = { "menu" },
                    Child = Pose.Column(
                        0,
                        new ComboBoxItem { Content = "General", IsSelected = true },
                        new ComboBoxItem { Content = "Statistics" }.As(":pointerover"),
                        new ComboBoxItem { Content = "Contract" }
                    ),
                }
            ),
            Pose.Box(
                "Tooltip",
                new ToolTip
                {
                    HorizontalAlignment = HorizontalAlignment.Left,
                    Margin = default,
                    Content = Pose.Column(
                        4,
                        Pose.Text("Chemistry", "bold"),
                        Pose.Text("Grows when he trains and plays with this squad.", "small", "t2", "wrap")
                    ),
                }
            ),
        ];

    private static Control[] Fields()
    {
        var wrong = new TextBox { Text = "Elland?" };
        DataValidationErrors.SetError(wrong, new DataValidationException("Use letters and numbers only."));
        var list = new ListBox
        {
            Classes = { "table" },
            Margin = new Thickness(-16, 0),
            ItemsSource = new[] { "Rydale", "Orvalho", "Vallorin", "Okonjolu", "Gallowby" },
            SelectedIndex = 2,
            AutoScrollToSelectedItem = false,
        };
        return
        [
            Pose.Box(
                "Fields",
                new UniformGrid
                {
                    Columns = 2,
                    ColumnSpacing = 10,
                    Children = { Choice("All positions", "Goalkeepers", "Defenders"), new TextBox { Text = "Okon" }.As(":focus") },
                },
                new UniformGrid
                {
                    Columns = 2,
                    ColumnSpacing = 10,
                    Children =
                    {
                        new TextBox { PlaceholderText = "Find player or club" },
                        new TextBox { Text = "Off", IsEnabled = false },
                    },
                },
                wrong,
                new TextBox
                {
                    Classes = { "area" },
                    Text = "A longer text that goes on over several lines, as in a report about a fault.",
                    MinHeight = 72,
                }
            ),
            Pose.Box(
                "Switch and slider",
                Pose.Row(16, Switch(true), Switch(false), Switch(true).As(":focus-visible"), Off(Switch(false))),
                new DockPanel
                {
                    Children =
                    {
                        Docked(Pose.Text("£41K", "bold"), Dock.Right),
                        new Slider
                        {
                            Maximum = 100,
                            Value = 62,
                            Margin = new Thickness(0, 0, 16, 0),
                        },
                    },
                },
                new DockPanel
                {
                    Children =
                    {
                        Docked(Pose.Text("0", "bold"), Dock.Right),
                        new Slider
                        {
                            Maximum = 100,
                            Value = 0,
                            Margin = new Thickness(0, 0, 16, 0),
                        }.As(":focus-visible"),
                    },
                }
            ),
            Pose.Box("Rows: chosen, striped", list),
            Pose.Box("No rows", EmptyList()),
        ];
    }

    private static Control[] Messages() =>
        [
            Pose.Box(
                "Chips and dots",
                Pose.Row(
                    12,
                    Chip("ClockOutline", "41:26", Paint.T2),
                    Chip("AlertOutline", "Listed", Paint.Warn),
                    new Border { Classes = { "dot" }, Child = Pose.Text("3") }
                )
            ),
            Pose.Box("Toasts", Toast("Bid sent to Brackwater", ToastKind.Good), Toast("The transfer window is closed", ToastKind.Bad)),
            Pose.Box(
                "Small dialog, 480 wide",
                new Border
                {
                    Classes = { "dialog" },
                    Padding = new Thickness(20),
                    HorizontalAlignment = HorizontalAlignment.Stretch,
                    Child = Pose.Column(
                        8,
                        Pose.Text("Release Bruno Ferrantes?", "heading"),
                        Pose.Text("You pay the rest of his contract: £410,000.", "t2"),
                        RightRow(Pose.Button("Keep him", "quiet"), Pose.Button("Release", "danger"))
                    ),
                }
            ),
            Pose.Box(
                "Loading",
                Skeleton(1),
                Skeleton(.7),
                Skeleton(.4),
                Pose.Row(12, new LoadSpinner(), Centred(Pose.Text("Simulating Saturday’s matches", "t2")))
            ),
            Pose.Box(
                "Marked text",
                new RichText
                {
                    Text =
                        "A <b>bold</b> word, one that is <color=lime>good</color> and <color=#FFB84D>one <b>of its own</b> colour</color>.\n<indent=2em>An indented line that is long enough to wrap stays under its own beginning.</indent>\nA lone < and an <unknown>tag</unknown> show as they stand.",
                }
            ),
        ];

    private static Button Icon(string icon)
    {
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = icon, Size = 20 },
        };
        Avalonia.Automation.AutomationProperties.SetName(button, icon);
        return button;
    }

    private static Border Chip(string icon, string text, IBrush colour)
    {
        var words = Pose.Text(text);
        words.Foreground = colour;
        return new Border
        {
            Classes = { "chip" },
            Child = Pose.Row(
                6,
                new GameIcon
                {
                    Icon = icon,
                    Size = 14,
                    Foreground = colour,
                },
                words
            ),
        };
    }

    private static ListBox EmptyList()
    {
        var list = new ListBox { Classes = { "table" } };
        ListState.SetEmpty(list, new EmptyNote { Title = "No players on loan", Advice = "Loan out young players to give them games." });
        return list;
    }

    private static Toast Toast(string text, ToastKind kind)
    {
        var toast = new Toast
        {
            Margin = default,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Opacity = 1,
            IsVisible = true,
        };
        toast.Write(text, kind);
        return toast;
    }

    private static Grid Skeleton(double strength)
    {
        var row = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("32,2*,*"),
            ColumnSpacing = 12,
            Opacity = strength,
            Height = 32,
        };
        for (int i = 0; i < 3; i++)
        {
            var shape = new Border { Classes = { "skeleton" }, Height = i == 0 ? 32 : 12 };
            Grid.SetColumn(shape, i);
            row.Children.Add(shape);
        }
        return row;
    }

    private static StackPanel RightRow(params Control[] content)
    {
        var row = Pose.Row(8, content);
        row.HorizontalAlignment = HorizontalAlignment.Right;
        row.Margin = new Thickness(0, 10, 0, 0);
        return row;
    }

    private static T Centred<T>(T control)
        where T : Control
    {
        control.VerticalAlignment = VerticalAlignment.Center;
        return control;
    }

    private static Control Choice(params string[] entries) =>
        new ComboBox
        {
            ItemsSource = entries,
            SelectedIndex = 0,
            HorizontalAlignment = HorizontalAlignment.Stretch,
        };

    private static T Docked<T>(T control, Dock side)
        where T : Control
    {
        DockPanel.SetDock(control, side);
        control.VerticalAlignment = VerticalAlignment.Center;
        return control;
    }

    private static Tabs Tabs(bool segments, int chosen)
    {
        var tabs = new Tabs
        {
            Items =
            {
                new Tab { Content = "Overview" },
                new Tab { Content = "Attributes" },
                new Tab { Content = "Contract", Waiting = segments ? null : "1" },
            },
            SelectedIndex = chosen,
        };
        tabs.Classes.Set("segments", segments);
        return tabs;
    }

    private static Control States(string text, params string[] classes) =>
        Pose.Row(
            8,
            Slim(text, classes).Named("rest"),
            Slim(text, classes).As(":pointerover").Named("pointer"),
            Slim(text, classes).As(":pointerover", ":pressed").Named("pressed"),
            Slim(text, classes).As(":focus-visible").Named("keyboard"),
            Off(Slim(text, classes)).Named("off")
        );

    private static Button Slim(string text, string[] classes)
    {
        var button = Pose.Button(text, classes);
        button.Padding = new Thickness(10, 0);
        button.FontSize = 13;
        return button;
    }

    private static Switch Switch(bool on)
    {
        var button = new Switch { IsChecked = on };
        Avalonia.Automation.AutomationProperties.SetName(button, "Switch");
        return button;
    }

    private static T Off<T>(T button)
        where T : Control
    {
        button.IsEnabled = false;
        return button;
    }

    private static UniformGrid Swatches(params (string Name, IBrush Colour)[] colours)
    {
        var grid = new UniformGrid { Rows = 1, ColumnSpacing = 6 };
        foreach (var (name, colour) in colours)
            grid.Children.Add(Swatch(name, colour, colour is ISolidColorBrush solid && solid.Color.G > 100 ? Paint.Ink : Paint.Chalk));
        return grid;
    }

    private static Border Swatch(string name, IBrush ground, IBrush text) =>
        new()
        {
            Background = ground,
            CornerRadius = new CornerRadius(4),
            Height = 40,
            Padding = new Thickness(7, 5),
            Child = new TextBlock
            {
                Text = name,
                Foreground = text,
                FontSize = 12,
                FontWeight = FontWeight.SemiBold,
                VerticalAlignment = VerticalAlignment.Bottom,
            },
        };

    private static UniformGrid Club((string Name, string First, string Second) club)
    {
        var theme = ClubTheme.Of(Shade.Of(club.First), Shade.Of(club.Second));
        return new UniformGrid
        {
            Rows = 1,
            ColumnSpacing = 6,
            Children =
            {
                Swatch(club.Name, Pose.Brush(theme.Fill), Pose.Brush(theme.On)),
                Swatch("wash", Pose.Brush(theme.Wash), Paint.Chalk),
                Swatch("text", Paint.Panel, Pose.Brush(theme.Text)),
                new Border { Height = 4, Background = Pose.Brush(theme.Line) },
            },
        };
    }
}
