using Avalonia.Controls;

namespace Zor.Desktop;
public sealed partial class ModalController
{
    public static ModalController Instance { get; } = new();
    public void CloseModal() { }
}
