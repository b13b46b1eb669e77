using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>One open dialog, and the control that had the focus before it opened.</summary>
internal sealed record OpenModal(ModalRow Row, Control View, IInputElement? FocusBefore);
