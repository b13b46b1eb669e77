using Avalonia.Controls;
using Avalonia.Media;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Makes the small parts of which pages consist.</summary>
public static class Pose
{
    /// <summary>A panel with a title.</summary>
    public static Border Box(string title, params Control[] content)
    {
        var column = Column(12, content);
        column.Children.Insert(0, Text(title, "panelTitle"));
        return new Border
        {
            Classes = { "panel", "padded" },
            Child = column,
            ClipToBounds = false,
        };
    }

    /// <summary>A panel with a title whose content takes all the room below it.</summary>
    public static Border Filled(string title, Control content)
    {
        var heading = new Snug
        {
            Child = Text(title, "panelTitle", "name"),
            Margin = new Avalonia.Thickness(0, 0, 0, 12),
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new Border
        {
            Classes = { "panel", "padded" },
            Child = new DockPanel { Children = { heading, content } },
        };
    }

    /// <summary>A panel for a list that reaches from one edge to the other.</summary>
    public static Border Listed(TextKey title, Control content, bool compact = false) =>
        new()
        {
            Classes = { "panel" },
            ClipToBounds = true,
            Child = Headed(title, content, compact),
        };

    /// <summary>A list below its title.</summary>
    public static DockPanel Headed(TextKey title, Control content, bool compact = false) =>
        new()
        {
            Children =
            {
                new Snug
                {
                    Child = Text(Translation.GetText(title), "panelTitle", "name"),
                    Margin = compact ? new Avalonia.Thickness(16, 10, 16, 6) : new Avalonia.Thickness(16, 14, 16, 10),
                    [DockPanel.DockProperty] = Dock.Top,
                },
                content,
            },
        };

    /// <summary>A whole page: columns of panels, all equally wide.</summary>
    public static Grid Page(params Control[][] columns)
    {
        var page = new Grid { Margin = new Avalonia.Thickness(32, 28), ColumnSpacing = 16 };
        for (int i = 0; i < columns.Length; i++)
        {
            page.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            var column = Column(14, columns[i]);
            Grid.SetColumn(column, i);
            page.Children.Add(column);
        }
        return page;
    }

    public static StackPanel Column(double gap, params Control[] content)
    {
        var panel = new StackPanel { Spacing = gap };
        panel.Children.AddRange(content);
        return panel;
    }

    public static StackPanel Row(double gap, params Control[] content)
    {
        var panel = new StackPanel { Spacing = gap, Orientation = Avalonia.Layout.Orientation.Horizontal };
        panel.Children.AddRange(content);
        return panel;
    }

    /// <summary>A text with an icon in front of it.</summary>
    public static DockPanel Marked(string icon, string text, IBrush? colour = null, params string[] classes)
    {
        var mark = new GameIcon
        {
            Icon = icon,
            Size = 18,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        };
        if (colour != null)
            mark.Foreground = colour;
        return new DockPanel { HorizontalSpacing = 8, Children = { mark, Label(text, classes) } };
    }

    /// <summary>Tabs that choose what is shown in a place.</summary>
    /// <param name="draw">Makes the view with this number. The page can note there which one was chosen.</param>
    public static Tabs Views(Decorator body, IEnumerable<string> names, int chosen, Func<int, Control> draw)
    {
        body.Child = draw(chosen);
        var tabs = new Tabs { ItemsSource = names.ToArray(), SelectedIndex = chosen };
        tabs.SelectionChanged += (_, _) => UI.GetInstance().Look(() => body.Child = draw(tabs.SelectedIndex));
        return tabs;
    }

    public static TextBlock Text(string text, params string[] classes)
    {
        var block = new TextBlock { Text = text };
        block.Classes.AddRange(classes);
        return block;
    }

    /// <summary>A label of one line. If it is too long, its letters get smaller before any of them is cut off.</summary>
    public static Snug Label(string text, params string[] classes) =>
        new() { Child = Text(text, [.. classes, "name"]), VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center };

    /// <summary>A button that does something.</summary>
    public static Button Button(string text, Action press, params string[] classes)
    {
        var button = Button(text, classes);
        button.OnPress(press);
        return button;
    }

    public static Button Button(string text, params string[] classes)
    {
        var button = new Button { Content = text };
        button.Classes.AddRange(classes);
        return button;
    }

    public static SolidColorBrush Brush(SKColor colour) => new(Color.FromRgb(colour.Red, colour.Green, colour.Blue));

    /// <summary>
    /// Keeps a control in a state that it usually only has under the pointer or the keyboard, such as ":pressed". For pictures of controls.
    /// </summary>
    public static T As<T>(this T control, params string[] states)
        where T : Control
    {
        // Set once the control is loaded, since buttons set their own states when they get their template.
        control.Loaded += (_, _) =>
        {
            foreach (string state in states)
                ((IPseudoClasses)control.Classes).Set(state, true);
        };
        return control;
    }

    /// <summary>A control with its name below.</summary>
    public static StackPanel Named(this Control control, string name)
    {
        var label = Text(name, "caption");
        label.HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center;
        label.FontWeight = FontWeight.Normal;
        return Column(4, control, label);
    }
}
