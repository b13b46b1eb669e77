using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The drop-downs above a table that decide what it shows. They wrap where the window is narrow.</summary>
public class OptionsBar : WrapPanel
{
    public OptionsBar()
    {
        ItemSpacing = 12;
        LineSpacing = 8;
    }

    /// <summary>Adds a drop-down.</summary>
    /// <param name="name">For screen readers; nothing is written beside the box.</param>
    public ChoiceBox Add(string name, IEnumerable<ChoiceView> choices, Action<int>? chosen = null, int selected = 0)
    {
        var box = new ChoiceBox(name, choices, selected, chosen);
        Children.Add(box);
        return box;
    }
}
