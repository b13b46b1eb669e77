using System.Numerics;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A word on a plate that follows a thing of the scene.</summary>
public sealed class Label(string words, IBrush line)
{
    public string Words => words;

    /// <summary>The colour of the line below the words.</summary>
    public IBrush Line => line;

    public Vector3 Place { get; set; }

    /// <summary>How much of it is seen, from 0 to 1.</summary>
    public float Opacity { get; set; }
}
