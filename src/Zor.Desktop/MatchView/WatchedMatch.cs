using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The user's match as his window shows it. The match is read thirty times a second, and each frame shows a moment between two of these
/// readings.
/// </summary>
public sealed class WatchedMatch
{
    private const float Step = 1 / 30f;

    /// <summary>The longest time that a single frame can let pass. A window that was away for longer does not catch up.</summary>
    private const double LongestFrame = .25;

    private readonly (IBrush Fill, IBrush On)[] shirts;
    private MatchSample before,
        next;
    private double since;
    private MatchScene? stadium;

    public WatchedMatch(SeController controller)
    {
        Controller = controller;
        Commentary = new cCommentary(controller.match);
        Analysis = UI.Current?.LastMatch is { } last
            ? new AnalysisChoices { Side = controller.homeAway, Off = last.Analysis.Off }
            : new AnalysisChoices { Side = controller.homeAway };
        var fixture = controller.MatchdayData.matchFixture;
        (Home, Away) = (LookOf(fixture, TeamID.HOME), LookOf(fixture, TeamID.AWAY));
        Kits = new FixtureKitHelper(fixture.SeFixture);
        Colours = ClubPaint.Pair(Kits);
        Ground = controller.MatchdayData.coreFixture is { } day ? GroundLook.Of(day) : null;
        shirts = [Shirt(Kits.homeColour1), Shirt(Kits.awayColour1), Shirt(Kits.homeKeeperColour), Shirt(Kits.awayKeeperColour)];
        before = next = MatchSample.Of(controller.match, controller.time);
    }

    public SeController Controller { get; }

    /// <summary>The stadium; null for a match that belongs to no career.</summary>
    public GroundLook? Ground { get; }

    public ClubLook Home { get; }

    public ClubLook Away { get; }

    /// <summary>The codes of the two countries; null when clubs play.</summary>
    public (string Host, string Guest)? Nations => Home.Nation is { } host && Away.Nation is { } guest ? (host, guest) : null;

    public (ClubPaint Home, ClubPaint Away) Colours { get; }

    public cCommentary Commentary { get; }

    /// <summary>The parts of the commentary that are worth reading, including earlier ones.</summary>
    public CommentaryFeed Told { get; } = new();

    /// <summary>What the user has chosen to see in the analysis of the match.</summary>
    public AnalysisChoices Analysis { get; }

    /// <summary>The tab of the instructions that the user has looked at last, since he often comes back to it during a match.</summary>
    public InstructionTab Instructions { get; set; } = InstructionTab.Presets;

    /// <summary>The recording that a developer is making of the match, if any.</summary>
    public MatchRecording? Recording { get; set; }

    /// <summary>Keeps what the camera sees meanwhile.</summary>
    public ScreenRecorder? Frames { get; set; }

    /// <summary>Notes of developers on the pitch.</summary>
    public IReadOnlyList<PitchNote> Notes { get; set; } = [];

    /// <summary>Lines that developers have drawn on the pitch.</summary>
    public IReadOnlyList<DebugLine> Lines { get; private set; } = [];

    /// <summary>Whether developers see the part of the picture in which the camera keeps the ball.</summary>
    public bool ShowsSafeZone { get; set; }

    /// <summary>Raised before each picture, so that developers' panels can draw on it.</summary>
    public event Action? Sketching;

    /// <summary>The positions to draw now.</summary>
    public MatchSample Shown => before.Towards(next, (float)(since / Step));

    /// <summary>The moment that the picture shows. At normal speed or slower, it moves on between two readings as well.</summary>
    public float Moment =>
        Controller.ShownTime + (Controller.timeScale <= 1f && !Controller.IsInReplay ? (float)since * Controller.timeScale : 0f);

    /// <summary>The kits of both sides today.</summary>
    public FixtureKitHelper Kits { get; }

    /// <summary>The emblem of the competition; null for a match that belongs to none.</summary>
    public PictureRecipe? Emblem
    {
        get
        {
            var fixture = Controller.MatchdayData.matchFixture;
            return fixture.competitionType switch
            {
                CompetitionType.International => new MarkRecipe(fixture.competitionID, MarkRecipe.LettersOf(fixture.competitionName)),
                CompetitionType.InternationalFriendly or CompetitionType.Friendly or CompetitionType.PreSeasonComp => null,
                var type => Looks.Competition(type, fixture.competitionID),
            };
        }
    }

    /// <summary>The colours of a player's shirt and of the number on it.</summary>
    public (IBrush Fill, IBrush On) ShirtOf(MatchSample.Man man) => ShirtOf(man.Player.team.homeAway, man.Kept.teamPos == 1);

    public (IBrush Fill, IBrush On) ShirtOf(TeamID side, bool isKeeper) => shirts[(int)side + (isKeeper ? 2 : 0)];

    /// <summary>The portrait of a player in the kit that he wears today.</summary>
    public FaceRecipe Portrait(PlayerData player, TeamID side)
    {
        var man = Looks.Player(player);
        var type = (side, player.IsGoalKeeper) switch
        {
            (TeamID.HOME, false) => PitchPlayerType.HOME_PLAYER,
            (TeamID.HOME, true) => PitchPlayerType.HOME_GOALKEEPER,
            (_, false) => PitchPlayerType.AWAY_PLAYER,
            _ => PitchPlayerType.AWAY_GOALKEEPER,
        };
        var colours = Kits.GetColourUsingPlayerType(type);
        return man with
        {
            Club = (man.Club ?? ClubLook.None) with
            {
                Colour1 = FixtureKitHelper.ColorToHex(colours[FixtureKitHelper.PRIMARY]),
                Colour2 = FixtureKitHelper.ColorToHex(colours[FixtureKitHelper.SECONDARY]),
                Kit = Kits.GetKitPattern(type),
                HomeStrip = KitLook.Of(Kits.GetKit(type)),
            },
        };
    }

    /// <summary>The match in its stadium, for users who watch it in 3D. It is made when it is first needed.</summary>
    public MatchScene Stadium => stadium ??= Build();

    /// <summary>
    /// Frees the stadium and the people in it, which the report of the match does not need. A recording that is still being made ends with
    /// the match.
    /// </summary>
    public void LeaveStadium()
    {
        stadium = null;
        if (Recording != null)
            MatchRecordings.Keep(this);
    }

    public ClubPaint PaintOf(TeamID side) => side == TeamID.HOME ? Colours.Home : Colours.Away;

    /// <summary>Has developers' lines drawn for the next picture.</summary>
    public void Sketch(double seconds)
    {
        Sketching?.Invoke();
        Lines = DebugLines.Next(seconds);
    }

    /// <summary>Lets real time pass.</summary>
    public void Advance(double seconds)
    {
        for (since += Math.Min(seconds, LongestFrame); since >= Step; since -= Step)
        {
            Controller.Update(Step);
            Recording?.Follow(Controller.match);
            before = next;
            next = MatchSample.Of(Controller.match, Controller.time);
        }
    }

    private MatchScene Build()
    {
        var fixture = Controller.MatchdayData.matchFixture;
        return new MatchScene(
            Controller.match,
            Home,
            Away,
            MatchTimeOfDay.Of(fixture),
            Ground,
            Emblem,
            fixture.finalCompetitionFixture,
            [CoachOf(TeamID.HOME), CoachOf(TeamID.AWAY)],
            MatchAdverts.ForMatch(Controller.IsQuickPlay),
            id => Looks.Player(Game.playerData(id))
        )
        {
            Moment = () => Moment,
            Replay = Controller.Replay,
            Frames = () => Frames,
        };
    }

    private FaceRecipe? CoachOf(TeamID side)
    {
        var fixture = Controller.MatchdayData.matchFixture;
        short club = fixture.SeFixture.Side(side).clubDataID;
        // In a match of two other clubs, the user leads neither of them.
        return (fixture.IsInternational ? side == Controller.homeAway : Game.IsUserClub(club))
                ? Looks.User(Game.GetInstance().managerCreationSaveData)
            : !fixture.IsInternational && Club.GetManagerID(club) is > ManagerController.UserManagerID and var manager
                ? Looks.Manager(Game.managerData(manager))
            : null;
    }

    private static ClubLook LookOf(MatchdayFixture fixture, TeamID side) =>
        Looks.Team(fixture.SeFixture.Side(side).clubDataID, fixture.matchType) ?? ClubLook.None;

    private static (IBrush, IBrush) Shirt(Colour colour)
    {
        var shirt = colour.ToSkia();
        return (ClubPaint.Brush(shirt), ClubPaint.Brush(Shade.InkOn(shirt)));
    }
}
