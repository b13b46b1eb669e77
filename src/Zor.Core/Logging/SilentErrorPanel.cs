namespace Zor.Core;

/// <summary>Used without a window, where no player can be asked. Reports are written without a comment.</summary>
public sealed class SilentErrorPanel : IErrorPanel
{
    public void HideLoading() { }

    public void Ask(string fault, Action<string> send, Action cancel) => cancel();
}
