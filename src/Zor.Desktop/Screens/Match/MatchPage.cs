using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's match: before it both sides and their form, after it all that happened.</summary>
[Screen(Constants.MATCH_PREVIEW_SCREEEN), Screen(Constants.MATCH_REPORT_SCREEN)]
public sealed class MatchPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        var view = new MatchView(compact);
        if ((Subject as Fixture ?? Game.GetInstance().g_matchday_nextfix) is { } fixture)
            view.Show(fixture);
        return view;
    }
}
