using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>One dialog of the stack, and where the keyboard was before it opened.</summary>
internal sealed record OpenModal(ModalRow Row, Control View, IInputElement? FocusBefore);
