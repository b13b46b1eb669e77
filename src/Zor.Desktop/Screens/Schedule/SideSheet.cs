using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A side as it played: eleven men, the bench, and for each his minutes, what he did and how well.</summary>
public sealed class SideSheet : Border
{
    private const int Starters = 11;
    private const int Good = 8;
    private const int Poor = 4;

    public SideSheet(Fixture fixture, FixtureClub side, bool compact)
    {
        Classes.Add("panel");
        var name = new TextBlock { Classes = { "panelTitle", "name" }, Text = Club.GetName(side.clubId, false, true) };
        var formation = new TextBlock { Classes = { "small", "t3" }, Text = FormationData.Formations[side.formationId].Name };
        DockPanel.SetDock(formation, Dock.Right);
        var head = new DockPanel { Margin = new Thickness(14, 12, 14, 8), Children = { formation, name } };
        DockPanel.SetDock(head, Dock.Top);
        var rows = new StackPanel();
        double height = compact ? 28 : 35;
        for (int place = 0; place < side.playerFixtureData.Length; place++)
        {
            if (place == Starters)
                rows.Children.Add(new TextBlock { Classes = { "caption" }, Text = "Bench", Margin = new Thickness(14, 10, 14, 4) });
            if (side.playerFixtureData[place] is { Id: > 0 } player)
                rows.Children.Add(Row(fixture, player, place, height));
        }
        Child = new DockPanel { Children = { head, new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows } } };
    }

    private static Border Row(Fixture fixture, FixturePlayer played, int place, double height)
    {
        var player = Game.playerData(played.Id);
        bool hasPlayed = played.timeStarted >= 0;
        var name = new TextBlock { Classes = { "name" }, Text = player.ShortName, VerticalAlignment = VerticalAlignment.Center, [Grid.ColumnProperty] = 1 };
        if (!hasPlayed)
            name.Classes.Add("t3");
        var marks = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 4, VerticalAlignment = VerticalAlignment.Center, Children = { }, [Grid.ColumnProperty] = 2 };
        marks.Children.AddRange(fixture.goal.Where(goal => goal.playerid == played.Id).Select(goal =>
            MatchMarks.Goal(isOwn: goal.type == Constants.CONST_GOALTYPE_OWNGOAL)));
        if (fixture.WasPlayerSentOff(played.Id))
            marks.Children.Add(MatchMarks.Card(Paint.Neg));
        else if (fixture.countYellowForPlayer(played.Id) > 0)
            marks.Children.Add(MatchMarks.Card(Paint.Gold));
        var minutes = new TextBlock { Classes = { "small", "t3" }, Text = hasPlayed ? $"{played.TimePlayed}\u2032" : "", TextAlignment = TextAlignment.Right, VerticalAlignment = VerticalAlignment.Center, [Grid.ColumnProperty] = 3 };
        var rating = new TextBlock { Classes = { "bold" }, Text = hasPlayed ? played.performance.ToString(AppState.Culture) : Columns.Missing, TextAlignment = TextAlignment.Right, VerticalAlignment = VerticalAlignment.Center, [Grid.ColumnProperty] = 4 };
        rating.Classes.Add(!hasPlayed ? "t3" : played.performance >= Good ? "pos" : played.performance <= Poor ? "neg" : "bold");
        if (played.Id == fixture.manofmatch)
            marks.Children.Add(new GameIcon { Icon = "star_full", Size = 16, Foreground = Paint.Gold });
        var position = new TextBlock { Classes = { "small", "t3", "name" }, Text = Helpers.GetPlayerPositionString(player.FavouredPosition(), false), VerticalAlignment = VerticalAlignment.Center };
        return new Border
        {
            Height = height,
            Padding = new Thickness(14, 0),
            Background = place % 2 == 0 ? Paint.Stripe : null,
            Child = new Grid { ColumnDefinitions = new ColumnDefinitions("44,*,Auto,34,20"), ColumnSpacing = 6, Children = { position, name, marks, minutes, rating } },
        };
    }
}
