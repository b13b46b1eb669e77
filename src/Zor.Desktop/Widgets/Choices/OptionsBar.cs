using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The drop-down lists above a table that decide what it shows. In narrow windows, they use several lines.</summary>
public class OptionsBar : WrapPanel
{
    public OptionsBar()
    {
        ItemSpacing = 12;
        LineSpacing = 8;
    }

    /// <summary>Adds a drop-down.</summary>
    /// <param name="name">The name for screen readers. It is not written beside the box.</param>
    public ChoiceBox Add(string name, IEnumerable<ChoiceView> choices, Action<int>? chosen = null, int selected = 0)
    {
        var box = new ChoiceBox(name, choices, selected, chosen);
        Children.Add(box);
        return box;
    }
}
