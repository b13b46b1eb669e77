using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The draw of a cup round, or of the play-offs of a continental competition, tie by tie from the last to the first.</summary>
public sealed class TieDraw(Cup cup, IReadOnlyList<Fixture> matches) : DrawBoard
{
    private const int PlayoffTurn = 2;

    private const int BallsInRow = 3;

    /// <summary>Up to this many pairs are shown as large pictures, because more do not fit the page.</summary>
    private const int MostPictures = 8;

    private readonly Fixture[] balls = [.. matches.Reverse()];
    private readonly List<CupBallNumberInfo> numbers = Cup.GetBallNumbers(cup);

    private bool IsContinental => balls[0].competitiontype == (int)CompetitionType.Continental;

    public override string Title =>
        IsContinental
            ? $"{Written.List([Competition.GetName(balls[0].CompetitionID), Translation.GetText("playoffs")])} – {Translation.GetText("cup-draw")}"
            : $"{Written.List([cup.Name, cup.GetRoundName(-1)])} – {Translation.GetText("cup-draw")}";

    public override PictureRecipe Trophy =>
        TrophyImageController.GetTrophySprite(balls[0].CompetitionID, (CompetitionType)balls[0].competitiontype)!;

    public override int Balls => balls.Length;

    public override int OwnBall => Array.FindIndex(balls, match => match.IsUserTeamInvolved);

    public override TextKey NextKey => "cup-draw-next-tie";

    public override (int Screen, object? Subject) After =>
        IsContinental ? (Constants.CLUB_OVERVIEW_SCREEN, null) : (Constants.DOMESTICCUP_SCHEDULE_SCREEN, cup);

    /// <summary>The first legs of the round that was drawn last.</summary>
    public static List<Fixture> MatchesOf(Cup cup) =>
        (
            cup.Turn is [{ Fixture: [{ competitiontype: (int)CompetitionType.Continental }, ..] }, ..]
                ? cup.Turn.ElementAtOrDefault(PlayoffTurn)?.Fixture
                : CupRounds.TurnsOf(cup, cup.CurrentRound).FirstOrDefault()?.Fixture
        ) ?? [];

    /// <summary>The two clubs of a tie, the home team above.</summary>
    public override Control Picture(int ball, bool compact)
    {
        var match = balls[ball];
        double badge = compact ? SmallHeroBadge * .8 : HeroBadge * .65;
        return new UniformGrid { Columns = 1, Children = { Side(match.HomeTeamID), Side(match.AwayTeamID) } };

        DrawnClub Side(short club) =>
            new(
                Looks.Club(club),
                Written.List(
                    numbers
                        .Where(number => number.clubid == club)
                        .Select(number => Translation.GetText("ball-number", ("Number", number.ballnumber.ToString(AppState.Culture))))
                        .Append(LeagueData.GetName(Club.GetLeagueDataId(club)))
                ),
                badge,
                compact
            );
    }

    public override Control List(int shown, bool compact)
    {
        if (shown == 0 && numbers.Count > 0)
            return Pot(compact);
        if (balls.Length <= MostPictures)
            return Pictures(shown, compact);
        // The newest tie is at the top, where the user looks first.
        var list = new MatchList(MatchWeekPanel.ByDay(balls.Take(shown).Reverse())) { Roomy = 64 };
        return new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(0, 8),
            Child = list,
        };
    }

    /// <summary>The drawn pairs as pictures, with an empty place for each pair to come.</summary>
    private UniformGrid Pictures(int shown, bool compact)
    {
        var list = new UniformGrid { Columns = 1, RowSpacing = compact ? 6 : 12 };
        double badge =
            balls.Length <= 2 ? 104
            : balls.Length <= 4 ? 80
            : 56;
        foreach (var (place, match) in balls.Index())
            list.Children.Add(
                place < shown
                    ? new DrawnPair(match, compact ? badge * .55 : badge, compact)
                    : new Border
                    {
                        Classes = { "panel" },
                        ClipToBounds = true,
                        Child = new PitchLines { Box = 0, LineStrength = .12 },
                    }
            );
        return list;
    }

    /// <summary>Lists all balls before the first one is drawn, and above them those that matter to the user.</summary>
    private DockPanel Pot(bool compact)
    {
        short own = Game.GetCurrentUserClubID();
        var pot = new UniformGrid
        {
            Columns = BallsInRow,
            RowSpacing = 4,
            ColumnSpacing = 8,
            VerticalAlignment = VerticalAlignment.Top,
        };
        foreach (var ball in numbers)
        {
            var club = new ClubCell { BadgeSize = compact ? 20 : 26, IsBold = ball.clubid == own };
            club.Show(Looks.Club(ball.clubid));
            var number = new TextBlock
            {
                Classes = { "sub", "t2" },
                Text = ball.ballnumber.ToString(AppState.Culture),
                Width = 32,
                TextAlignment = Avalonia.Media.TextAlignment.End,
                VerticalAlignment = VerticalAlignment.Center,
                [DockPanel.DockProperty] = Dock.Left,
            };
            var cell = new Border
            {
                CornerRadius = new CornerRadius(4),
                Height = compact ? 28 : 38,
                Padding = new Thickness(0, 0, 8, 0),
                Child = new DockPanel { HorizontalSpacing = 10, Children = { number, club } },
            };
            cell.Classes.Set("wash", ball.clubid == own);
            pot.Children.Add(cell);
        }
        var room = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap };
        if (numbers.Exists(ball => ball.clubid == own))
            room.Children.Add(
                new Border
                {
                    Classes = { "panel", "padded" },
                    [DockPanel.DockProperty] = Dock.Top,
                    Child = Pose.Column(
                        4,
                        Pose.Text(Translation.GetText("balls-to-look-out-for"), "panelTitle"),
                        Pose.Text(Cup.GetBallNumbersForUser(numbers, own), "wrap")
                    ),
                }
            );
        room.Children.Add(
            new Border
            {
                Classes = { "panel" },
                Child = new ScrollViewer { Padding = new Thickness(12), Content = pot },
            }
        );
        return room;
    }
}
