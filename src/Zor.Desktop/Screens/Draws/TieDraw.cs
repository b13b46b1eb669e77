using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>The draw of a cup round, or of the play-offs of a continental competition, tie by tie from the last to the first.</summary>
public sealed class TieDraw(Cup cup, IReadOnlyList<Fixture> matches) : DrawBoard
{
    private const int PlayoffTurn = 2;

    private readonly Fixture[] balls = [.. matches.Reverse()];

    private bool IsContinental => balls[0].competitiontype == (int)CompetitionType.Continental;

    public override string Title =>
        IsContinental
            ? $"{Competition.GetName(balls[0].CompetitionID)}, {Translation.GetText("playoffs")} – {Translation.GetText("cup-draw")}"
            : $"{cup.Name}, {cup.GetRoundName(-1)} – {Translation.GetText("cup-draw")}";

    public override PictureRecipe Trophy =>
        TrophyImageController.GetTrophySprite(balls[0].CompetitionID, (CompetitionType)balls[0].competitiontype)!;

    public override int Balls => balls.Length;

    public override string NextKey => "next";

    public override (int Screen, object? Subject) After =>
        IsContinental ? (Constants.CLUB_OVERVIEW_SCREEN, null) : (Constants.DOMESTICCUP_SCHEDULE_SCREEN, cup);

    /// <summary>The first legs that were drawn last.</summary>
    public static List<Fixture> MatchesOf(Cup cup) =>
        (
            cup.Turn is [{ Fixture: [{ competitiontype: (int)CompetitionType.Continental }, ..] }, ..]
                ? cup.Turn.ElementAtOrDefault(PlayoffTurn)?.Fixture
                : CupRounds.TurnsOf(cup, cup.CurrentRound).FirstOrDefault()?.Fixture
        ) ?? [];

    /// <summary>One above the other, the hosts first.</summary>
    public override Control Picture(int ball, bool compact)
    {
        var match = balls[ball];
        double badge = compact ? SmallHeroBadge * .8 : HeroBadge * .65;
        return new UniformGrid { Columns = 1, Children = { Side(match.HomeTeamID), Side(match.AwayTeamID) } };

        DrawnClub Side(short club) => new(Looks.Club(club), LeagueData.GetName(Club.GetLeagueDataId(club)), badge, compact);
    }

    public override Control List(int shown, bool compact)
    {
        // The newest on top, where everybody looks.
        var list = new MatchList(MatchWeekPanel.ByDay(balls.Take(shown).Reverse())) { Roomy = 64 };
        return new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(0, 8),
            Child = list,
        };
    }
}
