using System.Numerics;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A word on a plate that follows a thing of the scene.</summary>
public sealed class Label(string words, IBrush line)
{
    public string Words => words;

    /// <summary>The colour of the line below the words.</summary>
    public IBrush Line => line;

    /// <summary>The length of a bar below the words, as a part of their width; null for no bar.</summary>
    public float? Bar { get; set; }

    public IBrush? BarColour { get; set; }

    public Vector3 Place { get; set; }

    /// <summary>How visible the label is, from 0 to 1.</summary>
    public float Opacity { get; set; }
}
