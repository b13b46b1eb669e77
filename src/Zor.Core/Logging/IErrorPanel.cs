namespace Zor.Core;

/// <summary>How the error handler reaches the player; called on the thread that raised the error, and never waits.</summary>
public interface IErrorPanel
{
    /// <summary>Takes the busy cover away, under which no question could be answered.</summary>
    void HideLoading();

    /// <summary>Names the fault and asks whether to send a report: either with the player's comment, or without one.</summary>
    void Ask(string fault, Action<string> send, Action cancel);
}
