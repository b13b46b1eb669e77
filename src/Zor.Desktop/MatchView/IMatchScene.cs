using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What a match page shows behind its panels.</summary>
public interface IMatchScene
{
    /// <summary>Fills the page. A scene that is drawn behind the page has an empty one.</summary>
    Control View { get; }

    /// <summary>Shows the match as it is now; called for every frame, also while it stands still.</summary>
    /// <param name="seconds">Real time since the last frame.</param>
    void Draw(WatchedMatch match, double seconds);

    /// <summary>The page has no more use for it.</summary>
    void Close();
}
