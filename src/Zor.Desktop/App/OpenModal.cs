using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>One open dialog, and the control that had the focus before it opened.</summary>
/// <param name="WasRinged">Whether that control had a ring, because the user had moved to it by keyboard.</param>
internal sealed record OpenModal(ModalRow Row, Control View, IInputElement? FocusBefore, bool WasRinged);
