namespace Zor.Core;

/// <summary>Shows errors to the player. The methods are called on the thread on which the error happened, and must not wait.</summary>
public interface IErrorPanel
{
    /// <summary>Removes the loading page, which would cover the question.</summary>
    void HideLoading();

    /// <summary>Names the fault and asks whether to send a report: either with the player's comment, or without one.</summary>
    void Ask(string fault, Action<string> send, Action cancel);
}
