using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Zor.Desktop;

/// <summary>Writes the fixed labels of six large screens in the user's language, from tables of paths and keys.</summary>
public static partial class ScreenLabels
{
    // Columns of the position zones with their sides, and the lines in each from back to front.
    private static readonly (int Column, string Side)[] Sides = [(1, "pos-L"), (4, "pos-C"), (7, "pos-R")];
    private static readonly (int Row, string Line)[] Lines = [(1, "pos-D"), (2, "pos-DM"), (3, "pos-M"), (5, "pos-AM"), (7, "pos-F")];

    extension(Translation) { }

    private static void Write(Control screen, ScreenLabel[] labels)
    {
        foreach (var label in labels)
        {
            string text = Translation.GetText(label.Key);
            if (label.Second != null)
                text += " - " + Translation.GetText(label.Second);
            screen.Node<TextBlock>(label.Path).Text = label.Heading ? Caption.Of(text) : text;
        }
    }
}
