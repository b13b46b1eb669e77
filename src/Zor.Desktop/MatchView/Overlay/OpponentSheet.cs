using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using ME;

namespace Zor.Desktop;

/// <summary>The user's opponent in the running match: its line-up with ratings, its substitutions and its tactics.</summary>
public sealed class OpponentSheet : Grid
{
    private const int Seats = 18;

    private readonly WatchedMatch match;
    private readonly TeamID side;
    private readonly bool compact;

    public OpponentSheet(WatchedMatch match, bool compact)
    {
        (this.match, this.compact, side) = (match, compact, cSoccerEngine.otherTeam(match.Controller.homeAway));
        var sizes = FrameSizes.Of(compact);
        (ColumnDefinitions, ColumnSpacing) = (new ColumnDefinitions(compact ? "*,340" : "*,480"), sizes.Gap);
        var inst = Squad.getCurrentInst();
        var eleven = new Border
        {
            Classes = { "panel" },
            Child = new SidePitch(inst.formationid, [.. Enumerable.Range(0, Seats).Select(Token)], compact ? 60 : 84),
        };
        var plays = new TitleValueList
        {
            RowHeight = compact ? 28 : 36,
            Facts =
            [
                .. InstructionRow.General.Concat(InstructionRow.Attack).Select(Told),
                Switch("tactical-option-counter-attack", inst.counterattack),
                .. InstructionRow.Defence.Select(Told),
                Switch("tactical-option-sweeper-keeper", inst.sweeperKeeper),
            ],
        };
        var figures = MatchNotice.Figures(match);
        figures.Margin = new Thickness(0, 0, 0, 8);
        Children.AddRange([
            eleven,
            new Border
            {
                Classes = { "panel" },
                Child = new ScrollViewer
                {
                    VerticalScrollBarVisibility = ScrollBarVisibility.Auto,
                    Padding = new Thickness(compact ? 14 : 20),
                    Content = Pose.Column(
                        compact ? 8 : 14,
                        Pose.Text(match.Controller.match.fixtureInfo.Side(side).name, "panelTitle", "name"),
                        figures,
                        plays
                    ),
                },
                [ColumnProperty] = 1,
            },
        ]);

        Fact Told(InstructionRow row) =>
            new(
                Translation.GetText(row.Name),
                row.Titles.TryGetValue(row.Option(inst).value, out TextKey? title) ? Translation.GetText(title) : Columns.Missing
            );

        static Fact Switch(TextKey name, bool isOn) => new(Translation.GetText(name), Translation.GetText(isOn ? "on" : "off"));
    }

    private cSquad Squad => match.Controller.match.squads[(int)side];

    private Control Token(int place)
    {
        int man = Array.IndexOf(Squad.currentLineUp, place);
        if (man < 0 || match.Controller.IdOf(side, man + 1) is 0 and var id)
            return new Panel();
        id = match.Controller.IdOf(side, man + 1);
        var team = match.Controller.matchStats.teams[(int)side];
        var player = Game.playerData(id);
        var figures = new StackPanel { Spacing = 2, Children = { new RatingHexagon(player.DisplayRating, compact ? 20 : 24) } };
        var marks = MatchTags.Marks(team, man + 1).ToList();
        // A substitute has no rating yet, so his usual position is shown.
        if (team.RatingOf(man + 1) == null)
            marks.Add(
                new TextBlock
                {
                    Classes = { "small", "bold" },
                    Text = Helpers.GetSpacedPositionString(player.FavouredPosition()),
                    FlowDirection = Stage.Direction,
                    Foreground = Bands.Position(player.FavouredPosition()),
                }
            );
        else
            figures.Children.Add(MatchRatings.Live(team, man + 1));
        return new MatchToken(
            player,
            match.Portrait(player, side),
            figures,
            marks,
            place < Team.Starters
                ? compact
                    ? 48
                    : 72
                : compact
                    ? 32
                    : 44,
            isOnPitch: place < Team.Starters,
            room: place < Team.Starters ? 28 : 36,
            open: () => PlayerAttributesModal.Show(id)
        )
        {
            OpacityMask = Paint.Faint(Squad.isSentOff(man) ? .5 : 1),
        };
    }
}
