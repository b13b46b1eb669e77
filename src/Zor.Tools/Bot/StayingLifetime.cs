using Avalonia.Controls.ApplicationLifetimes;

namespace Zor.Tools;

/// <summary>The window stays open when its player asks to leave, since whoever presses at random does so again and again.</summary>
internal sealed class StayingLifetime : ClassicDesktopStyleApplicationLifetime, IControlledApplicationLifetime
{
    void IControlledApplicationLifetime.Shutdown(int exitCode) => Core.Debug.Log("The player has left the game");
}
