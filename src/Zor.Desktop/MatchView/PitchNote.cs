using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>Words for developers at a place of the pitch.</summary>
/// <param name="Line">The colour of the line below them.</param>
public sealed record PitchNote(v3d Place, string Words, IBrush Line);
