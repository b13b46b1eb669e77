using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>The user's match as his window shows it: thirty looks a second at what the engine has decided, and every frame between two of them.</summary>
public sealed class WatchedMatch
{
    private const float Step = 1 / 30f;

    /// <summary>A window that was away for longer does not make up for it.</summary>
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

    /// <summary>Where it is played; nothing for a match of no career.</summary>
    public GroundLook? Ground { get; }

    public ClubLook Home { get; }

    public ClubLook Away { get; }

    /// <summary>The codes of two countries that play; nothing for clubs.</summary>
    public (string Host, string Guest)? Nations => Home.Nation is { } host && Away.Nation is { } guest ? (host, guest) : null;

    public (ClubPaint Home, ClubPaint Away) Colours { get; }

    public cCommentary Commentary { get; }

    /// <summary>What of the commentary is worth reading, and what has been.</summary>
    public CommentaryFeed Told { get; } = new();

    /// <summary>What the user looks at in its analysis.</summary>
    public AnalysisChoices Analysis { get; }

    /// <summary>The tab that the user has looked at last; he often comes back to it during a match.</summary>
    public InstructionTab Instructions { get; set; } = InstructionTab.General;

    /// <summary>What a developer keeps of the match from now on.</summary>
    public MatchRecording? Recording { get; set; }

    /// <summary>What stands on the pitch for developers.</summary>
    public IReadOnlyList<PitchNote> Notes { get; set; } = [];

    /// <summary>What they have drawn there.</summary>
    public IReadOnlyList<DebugLine> Lines { get; private set; } = [];

    /// <summary>Whether they see where the camera keeps the ball.</summary>
    public bool ShowsSafeZone { get; set; }

    /// <summary>Raised before each picture, for whoever draws on it.</summary>
    public event Action? Sketching;

    /// <summary>What is to be drawn now.</summary>
    public MatchSample Shown => before.Towards(next, (float)(since / Step));

    /// <summary>The moment that the picture shows. At its own pace a match moves on between two steps as well.</summary>
    public float Moment =>
        Controller.ShownTime + (Controller.timeScale <= 1f && !Controller.IsInReplay ? (float)since * Controller.timeScale : 0f);

    /// <summary>What the men wear today.</summary>
    public FixtureKitHelper Kits { get; }

    /// <summary>The colour of a man's shirt, and that of what is written on it.</summary>
    public (IBrush Fill, IBrush On) ShirtOf(MatchSample.Man man) => ShirtOf(man.Player.team.homeAway, man.Kept.teamPos == 1);

    public (IBrush Fill, IBrush On) ShirtOf(TeamID side, bool isKeeper) => shirts[(int)side + (isKeeper ? 2 : 0)];

    /// <summary>A man in what he has on today.</summary>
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

    /// <summary>The match in its ground, for those who watch it in 3D.</summary>
    public MatchScene Stadium => stadium ??= Build();

    /// <summary>Whoever looks back at the match needs neither its ground nor the people in it.</summary>
    public void LeaveStadium() => stadium = null;

    public ClubPaint PaintOf(TeamID side) => side == TeamID.HOME ? Colours.Home : Colours.Away;

    /// <summary>Has the next picture's lines drawn.</summary>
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
            fixture.competitionType switch
            {
                CompetitionType.International => new MarkRecipe(fixture.competitionID, MarkRecipe.LettersOf(fixture.competitionName)),
                CompetitionType.InternationalFriendly or CompetitionType.Friendly or CompetitionType.PreSeasonComp => null,
                var type => Looks.Competition(type, fixture.competitionID),
            },
            fixture.finalCompetitionFixture,
            [CoachOf(TeamID.HOME), CoachOf(TeamID.AWAY)],
            MatchAdverts.ForMatch(Controller.IsQuickPlay),
            id => Looks.Player(Game.playerData(id))
        )
        {
            Moment = () => Moment,
            Replay = Controller.Replay,
        };
    }

    private FaceRecipe? CoachOf(TeamID side)
    {
        var fixture = Controller.MatchdayData.matchFixture;
        short club = fixture.SeFixture.Side(side).clubDataID;
        // Whoever watches two other clubs leads neither.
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
