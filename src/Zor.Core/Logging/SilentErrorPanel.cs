namespace Zor.Core;

/// <summary>Where no window is open nobody can be asked, and reports go out without a comment.</summary>
public sealed class SilentErrorPanel : IErrorPanel
{
    public void HideLoading() { }

    public void Ask(string fault, Action<string> send, Action cancel) => cancel();
}
