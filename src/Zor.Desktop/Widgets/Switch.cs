using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>A setting that is off or on.</summary>
public class Switch : ToggleButton;
