namespace Zor.Core;

/// <summary>Answers for the player that he has no comment.</summary>
[Pending("The bug-report panel and the error overlay: reports are written without asking, overlay lines go to the log only.")]
public sealed class UnaskedErrorPanel : IErrorPanel
{
    public void HideLoading()
    {
    }

    public void Ask(Action<string> send, Action cancel) => cancel();
}
