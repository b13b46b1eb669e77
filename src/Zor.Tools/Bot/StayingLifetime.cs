using Avalonia.Controls.ApplicationLifetimes;

namespace Zor.Tools;

/// <summary>Keeps the window open when the bot asks to leave, which it does again and again when it presses at random.</summary>
internal sealed class StayingLifetime : ClassicDesktopStyleApplicationLifetime, IControlledApplicationLifetime
{
    void IControlledApplicationLifetime.Shutdown(int exitCode) => Core.Debug.Log("The player has left the game");
}
