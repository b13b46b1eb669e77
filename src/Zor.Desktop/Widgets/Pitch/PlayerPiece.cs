using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>
/// A player on the pitch or beside it, who can be picked up. A ring marks him while he is chosen or has the keyboard focus.
/// </summary>
public abstract class PlayerPiece : DragDropElement
{
    protected PlayerPiece()
    {
        Focusable = true;
        FocusAdorner = null;
    }

    public PlayerView? Player { get; private set; }

    public bool IsChosen
    {
        get => Frame.Classes.Contains("chosen");
        set
        {
            Frame.Classes.Set("chosen", value);
            OnChosen();
        }
    }

    /// <summary>The border that the ring surrounds.</summary>
    protected abstract Border Frame { get; }

    public void Show(PlayerView player)
    {
        Player = player;
        AutomationProperties.SetName(this, player.FullName);
        Fill(player);
    }

    protected abstract void Fill(PlayerView player);

    /// <summary>Called when he has been chosen or is no longer chosen, since that changes the background of his name.</summary>
    protected virtual void OnChosen() { }

    protected override void OnGotFocus(FocusChangedEventArgs e)
    {
        base.OnGotFocus(e);
        Frame.Classes.Set("focus", e.NavigationMethod is NavigationMethod.Tab or NavigationMethod.Directional);
    }

    protected override void OnLostFocus(FocusChangedEventArgs e)
    {
        base.OnLostFocus(e);
        Frame.Classes.Set("focus", false);
    }
}
