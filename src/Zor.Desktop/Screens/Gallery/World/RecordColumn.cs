using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A column of a <see cref="RecordTable{T}"/>.</summary>
/// <param name="Width">0 takes what the others leave.</param>
/// <param name="InCompact">Whether the column stays in narrow windows.</param>
public sealed record RecordColumn<T>(string Title, double Width, Func<T, Control> Cell, HorizontalAlignment Side = HorizontalAlignment.Left, bool InCompact = true);
