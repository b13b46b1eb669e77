using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>A club's ground. The user can build at his own, and only look at others.</summary>
[Screen(Constants.STADIUM_SCREEN, IsOfOwnClub = true), Screen(Constants.UNMANAGED_STADIUM_SCREEN, IsAboutOne = true)]
public sealed class StadiumPage : GamePage
{
    /// <summary>For how many seconds the scene is drawn at least, because the graphics card may still be getting ready.</summary>
    private const double RestAfter = 1.5;

    private SceneHost? host;
    private GroundScene? scene;
    private Routine? rest;
    private short club;
    private StadiumPos? chosen;
    private int level;

    protected override void OnOpened()
    {
        club = SubjectTeam ?? Game.GetCurrentUserClubID();
        (scene, chosen) = (null, null);
    }

    protected override Control Draw(bool compact)
    {
        var look = Looks.Club(club);
        var today = GroundLook.Of(club);
        if (chosen is { } place && !IsLooking(today[place]))
            level = LeastLevel(today[place]);
        var shown =
            chosen is { } piece && IsLooking(today[piece])
                ? today.With(piece, level, today[piece].HasRoof || Stadium.ShouldPieceHaveRoof(Stadium.yourStadium))
                : today;
        bool has3D = host is { WhyFlat: null };
        var plan = new GroundPlan(shown, look, chosen, isLarge: !has3D, Choose);
        var left = new GroundPanel(Game.clubData(club)!, today, compact, has3D ? plan : null, Game.IsUserClub(club) ? Mow : null);
        Control right = chosen is { } now ? PanelOf(now, today, compact) : new PieceList(today, compact, Choose);
        Control middle = has3D ? new Border { Background = Paint.None, Cursor = new Cursor(StandardCursorType.Hand) } : plan;
        if (has3D)
            middle.PointerPressed += ChooseInPicture;
        var page = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "248,*,308" : "344,*,400"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children = { left, middle, right },
        };
        Grid.SetColumn(middle, 1);
        Grid.SetColumn(right, 2);
        if (has3D)
            Show(look, shown);
        return page;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        host = Stage.Current!.Scene;
        host.Changed += Redraw;
        base.OnAttachedToVisualTree(e);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        host!.Changed -= Redraw;
        host.Hide();
    }

    private static int LeastLevel(PieceLook piece) => piece.IsCorner ? Math.Max(piece.Level, 1) : piece.Level;

    // Whether the user is looking at a level that has not been built yet.
    private bool IsLooking(PieceLook piece) => Game.IsUserClub(club) && !piece.IsSite && level > LeastLevel(piece);

    private PiecePanel PanelOf(StadiumPos place, GroundLook today, bool compact)
    {
        var panel = new PiecePanel(compact, place, Step, () => Choose(null));
        var piece = today[place];
        if (piece.IsSite)
            panel.ShowWorks(
                piece,
                hurry: () => Hub.WhenFree(() => StadiumBuilder.TakeFreeWeek(() => Save(true))),
                finish: () =>
                    Hub.WhenFree(() =>
                        ShopPurchase.Ask(
                            Translation.GetText("open-today-question"),
                            StadiumBuilder.GetFinishNowCost(),
                            () => StadiumBuilder.FinishNow(() => Save(true))
                        )
                    )
            );
        else if (!Game.IsUserClub(club))
            panel.Show(piece);
        else
            panel.ShowChoice(
                Stadium.yourStadium[(int)place],
                level,
                Look,
                AskToBuild,
                Stadium.GetUnderConstructionPiece() is { } site
                    ? Translation.GetText(
                        "ground-works-elsewhere",
                        ("Piece", StadiumPiece.GetStandName(site.pieceLocation)),
                        ("Date", TimeDateHelpers.FullDate(Game.GetInstance().g_StadiumPieceConstructionFinish))
                    )
                    : null
            );
        return panel;
    }

    private void Choose(StadiumPos place) => Choose((StadiumPos?)place);

    private void Choose(StadiumPos? place)
    {
        (chosen, level) = (place, 0);
        if (place == null)
            BackButtonAction.ResetBackBtnFunction();
        else
            BackButtonAction.SetBackBtnFunction(() => Choose(null));
        Redraw();
    }

    private void Step(int by) => Choose((StadiumPos)(((int)chosen!.Value + by + 8) % 8));

    private void Look(int wanted)
    {
        level = wanted;
        Redraw();
    }

    private void ChooseInPicture(object? sender, PointerPressedEventArgs e)
    {
        var at = e.GetPosition(host);
        if (
            scene?.PieceAt(new(at.X / host!.Bounds.Width, at.Y / host.Bounds.Height), (float)(host.Bounds.Width / host.Bounds.Height))
                is { } place
            && place != chosen
        )
            Choose(place);
    }

    private void Mow() =>
        Hub.WhenFree(() =>
        {
            Stadium.yourGrassCut = (Stadium.yourGrassCut + 1) % Stadium.PatternCount;
            Redraw();
        });

    private void AskToBuild() =>
        Hub.WhenFree(() =>
        {
            var piece = Stadium.yourStadium[(int)chosen!.Value];
            int days = StadiumStaticData.GetStadiumPieceBuildDays(level);
            string text = Translation.GetText(
                "ground-build-text",
                ("Piece", piece.GetStandName()),
                ("Seats", StadiumStaticData.GetStadiumPieceCapacity(level, piece.pieceLocation).ToString("N0", AppState.Culture)),
                ("Amount", MonetaryHelpers.GetValueTextPrecise(StadiumBuilder.GetStandCost(piece, level), true)),
                ("Time", Counted.TimeLeft(days)),
                ("Date", TimeDateHelpers.FullDate(Game.GetInstance().CurrentDate.AddDays(days)))
            );
            double lost = Economy.GetLossOfMatch(
                Game.CurrentUserClubData!,
                StadiumStaticData.GetStadiumPieceCapacity(piece.pieceLevel, piece.pieceLocation)
            );
            if (lost > 0)
                text = Written.Sentences(
                    text,
                    Translation.GetText("ground-build-lost", ("Amount", MonetaryHelpers.GetValueText(lost, true)))
                );
            ModalController.Instance.ShowConfirmModal(
                Translation.GetText("ground-build-title", ("level", level.ToString(AppState.Culture))),
                text,
                () => Hub.WhenFree(Build),
                Translation.GetText("ground-build-now")
            );
        });

    private void Build()
    {
        ModalController.Instance.CloseModal();
        Save(chosen is { } place && StadiumBuilder.UpgradePiece(place, level));
    }

    private void Save(bool hasChanged)
    {
        if (hasChanged)
        {
            Hub.Frame.Refresh();
            Hub.SaveCareer();
        }
        Redraw();
    }

    private void Show(ClubLook look, GroundLook ground)
    {
        bool isNew = scene == null;
        scene ??= new GroundScene(look, ground);
        if (scene.Ground != ground)
            scene.Ground = ground;
        scene.Watched = chosen;
        if (isNew)
            scene.Jump();
        host!.Show(scene);
        // Drawing stops once the scene is still, because further frames would all look the same.
        rest?.Stop();
        rest = Routines.Current.Start(Rest(), this);
    }

    private IEnumerable<Wait> Rest()
    {
        yield return Wait.RealSeconds(RestAfter);
        while (!scene!.IsStill)
            yield return Wait.NextFrame;
        host!.IsPlaying = false;
        host.Redraw();
    }
}
