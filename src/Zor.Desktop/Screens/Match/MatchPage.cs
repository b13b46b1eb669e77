using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's match: before it both sides and their form, after it all that happened.</summary>
[Screen(Constants.MATCH_PREVIEW_SCREEEN)]
public sealed class MatchPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        var view = new MatchView(compact);
        if (Game.GetInstance().g_matchday_nextfix is { } fixture)
            view.Show(fixture);
        return view;
    }
}
