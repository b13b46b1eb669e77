using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The groups of a continental competition while they are drawn; the play-offs before them, a cup round, and the titles at the end as further scenes.</summary>
public sealed class DrawGalleryPage() : CareerPage("Draw", Constants.CUP_DRAW_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("groups", () => Press(22)),
            new("play-offs", () => Show(Drawn.Qualifiers, 1)),
            new("cup", () => Show(Association.GetAllCups(Association.EnglandID)[0], 1)),
            new("won", () => CompetitionWinnersModal.Open(new CompetitionWin(CompetitionType.Continental, Drawn.ID, 16_720_000)), 1.5),
            new("champions", () => CompetitionWinnersModal.Open(new CompetitionWin(CompetitionType.League, 29, 0, 28)), 1.5),
        ];

    protected override object? Subject => Drawn;

    private static Competition Drawn => Game.GetInstance().g_competitions[(int)CompetitionID.UefaChampionsLeague];

    private static void Show(Cup cup, int ties)
    {
        UI.GetInstance().ChangeScreen(Constants.CUP_DRAW_SCREEN, cup, forceRedraw: true);
        Press(ties);
    }

    private static void Press(int times)
    {
        var frame = UI.GetInstance().Frame;
        for (int i = 0; i < times; i++)
            ((Button)(frame.FindShown("cup-draw-next-team") ?? frame.FindShown("cup-draw-next-tie"))!).Press();
    }
}
