using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Controls.Templates;

namespace Zor.Desktop;

/// <summary>A choice among many things, as tiles side by side. Long lists have a field to search in.</summary>
public class PickerList : DockPanel
{
    /// <summary>Up to this number of things, the list needs no search field.</summary>
    private const int Few = 24;

    private readonly TextBox search = new()
    {
        PlaceholderText = Translation.GetText("picker-find"),
        Margin = new Thickness(0, 0, 0, 8),
        MaxWidth = 320,
        HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left,
        MinWidth = 240,
    };

    // The scroll bar stands beside the tiles, in the padding of the control around the list.
    private readonly ListBox list = new() { Classes = { "picker" }, Margin = new Thickness(0, 0, -12, 0) };
    private readonly EmptyNote none = new() { Title = Translation.GetText("picker-nothing-found"), IsVisible = false };
    private IReadOnlyList<ChoiceView> choices = [];
    private bool silent;

    public PickerList(int columns)
    {
        SetDock(search, Dock.Top);
        list.ItemsPanel = new FuncTemplate<Panel?>(() =>
            new UniformGrid
            {
                Columns = columns,
                ColumnSpacing = 8,
                RowSpacing = 8,
                Margin = new Thickness(0, 0, 12, 0),
                VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top,
            }
        );
        list.ItemTemplate = new FuncDataTemplate<ChoiceView>((choice, _) => choice?.Line());
        list.SelectionChanged += (_, _) =>
        {
            if (!silent && list.SelectedItem is ChoiceView choice)
                Chosen?.Invoke(choice);
        };
        search.TextChanged += (_, _) => Filter();
        Children.Add(search);
        Children.Add(new Panel { Children = { list, none } });
    }

    public event Action<ChoiceView>? Chosen;

    public IReadOnlyList<ChoiceView> Choices
    {
        get => choices;
        set
        {
            choices = value;
            search.IsVisible = value.Count > Few;
            Filter();
        }
    }

    public ChoiceView? Selected
    {
        get => list.SelectedItem as ChoiceView;
        set
        {
            silent = true;
            list.SelectedItem = value;
            silent = false;
        }
    }

    private void Filter()
    {
        string wanted = Helpers.ForSearch(search.Text?.Trim() ?? "");
        var selected = Selected;
        var found = choices.Where(choice => Helpers.ForSearch(choice.Text).Contains(wanted, StringComparison.Ordinal)).ToList();
        silent = true;
        list.ItemsSource = found;
        list.SelectedItem = selected;
        silent = false;
        none.IsVisible = found.Count == 0;
    }
}
