using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The draw of the groups, club by club from the first group to the last.</summary>
public sealed class GroupDraw(Competition competition) : DrawBoard
{
    private readonly List<(int Group, short Club)> balls = competition
        .Groups.SelectMany(group => group.ClubIndex.Select(club => (group.GroupNumber, group.TeamIDs[club])))
        .ToList();

    public override string Title => $"{competition.Name} – {Translation.GetText("cup-draw")}";

    public override PictureRecipe Trophy => TrophyImageController.GetContiTrophyImage(competition.ID);

    public override int Balls => balls.Count;

    public override int OwnBall => balls.FindIndex(ball => Game.IsUserClub(ball.Club));

    public override TextKey NextKey => "cup-draw-next-team";

    public override (int Screen, object? Subject) After => (Constants.CONTINENTALCUP_TABLE_SCREEN, competition.ID);

    public override Control Picture(int ball, bool compact) =>
        new DrawnClub(
            Looks.Club(balls[ball].Club),
            Translation.GetText("drawn-into-group", ("Letter", LetterOf(balls[ball].Group))),
            compact ? SmallHeroBadge : HeroBadge,
            compact
        );

    public override Control List(int shown, bool compact)
    {
        var groups = new UniformGrid
        {
            Columns = 2,
            RowSpacing = compact ? 8 : 12,
            ColumnSpacing = compact ? 8 : 16,
        };
        foreach (var group in balls.Index().GroupBy(ball => ball.Item.Group))
        {
            var rows = new UniformGrid { Columns = 1 };
            foreach (var (place, ball) in group)
                rows.Children.Add(Row(place < shown ? ball.Club : (short)0, place == shown - 1, compact));
            var title = new TextBlock
            {
                Classes = { compact ? "caption" : "panelTitle" },
                Text = Translation.GetText("group-letter", ("Letter", LetterOf(group.Key))),
                Margin = new Thickness(12, compact ? 4 : 8, 12, 4),
                [DockPanel.DockProperty] = Dock.Top,
            };
            groups.Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new DockPanel { Children = { title, rows } },
                }
            );
        }
        return groups;
    }

    private static Border Row(short club, bool isNewest, bool compact)
    {
        var row = new Border { Padding = new Thickness(12, 0) };
        if (club == 0)
            return row;
        var cell = new ClubCell
        {
            BadgeSize = compact ? 20 : 26,
            IsBold = isNewest,
            VerticalAlignment = VerticalAlignment.Center,
        };
        cell.Show(Looks.Club(club));
        row.Child = cell;
        if (Game.IsUserClub(club))
            row.Classes.Add("wash");
        else if (isNewest)
            row.Classes.Add("raise");
        return row;
    }

    private static string LetterOf(int group) => Helpers.GetCupGroupLetter(group).ToString();
}
