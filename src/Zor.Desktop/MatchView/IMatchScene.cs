using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What a match page shows behind its panels.</summary>
public interface IMatchScene
{
    /// <summary>The control that fills the page. It is empty for a scene that is drawn behind the page.</summary>
    Control View { get; }

    /// <summary>Shows the match as it is now; called for every frame, also while it stands still.</summary>
    /// <param name="seconds">Real time since the last frame.</param>
    void Draw(WatchedMatch match, double seconds);

    /// <summary>Called when the page no longer needs the scene.</summary>
    void Close();
}
