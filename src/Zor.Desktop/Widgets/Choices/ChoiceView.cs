using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One entry of a list of choices: a text, with a picture or an icon in front of it if there is one.</summary>
public sealed record ChoiceView(string Text, PictureRecipe? Picture = null, string? Icon = null)
{
    /// <summary>A text without a picture can also be a choice.</summary>
    public static implicit operator ChoiceView(string text) => new(text);

    public static ChoiceView Country(int id) => new(CountryData.GetName(id), new FlagRecipe(CountryData.GetCode(id)));

    /// <summary>The text that a list searches when the user types letters, and that screen readers say.</summary>
    public override string ToString() => Text;

    /// <summary>The picture or icon in front of the text; null if there is none.</summary>
    public Control? Mark() =>
        Picture is FlagRecipe ? new Picture(Picture, 21, 14) { VerticalAlignment = VerticalAlignment.Center }
        : Picture != null ? new Picture(Picture, 24) { VerticalAlignment = VerticalAlignment.Center }
        : Icon != null ? new GameIcon { Icon = Icon, Size = 18 }
        : null;

    public Control Line(string? id = null)
    {
        var text = new TextBlock
        {
            Classes = { "name" },
            Text = Text,
            VerticalAlignment = VerticalAlignment.Center,
        };
        if (id != null)
            text.Id(id);
        var line = new DockPanel { HorizontalSpacing = 10 };
        if (Mark() is { } mark)
            line.Children.Add(mark);
        line.Children.Add(new Snug { Child = text, VerticalAlignment = VerticalAlignment.Center });
        return line;
    }
}
