using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Something to choose: words, with a picture or an icon before them where there is one.</summary>
public sealed record ChoiceView(string Text, PictureRecipe? Picture = null, string? Icon = null)
{
    /// <summary>Words alone are a choice, too.</summary>
    public static implicit operator ChoiceView(string text) => new(text);

    public static ChoiceView Country(int id) => new(CountryData.GetName(id), new FlagRecipe(CountryData.GetCode(id)));

    /// <summary>What a list finds when letters are typed into it, and what screen readers say.</summary>
    public override string ToString() => Text;

    /// <summary>What goes before the words, or nothing.</summary>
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
