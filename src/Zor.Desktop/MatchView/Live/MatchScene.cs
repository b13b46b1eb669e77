using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>A match in 3D in its stadium, filmed as on television.</summary>
public sealed class MatchScene : Scene
{
    private const int Numbers = 32;
    private const float FastestLegs = 2,
        AtEase = 1;

    private readonly cMatch match;
    private readonly (ClubPaint Home, ClubPaint Away) colours;
    private readonly MatchBall ball;
    private readonly List<MatchMan> men = [];
    private readonly MatchMan?[,] byNumber = new MatchMan?[2, Numbers];
    private readonly MatchDirector director = new();
    private readonly NamePlates names;
    private readonly FeetCircles circles;
    private readonly StadiumGenerator stands;
    private readonly StadiumCrowd crowd;
    private readonly Officials officials;
    private readonly SceneModel[] armbands = [Armband(), Armband()];
    private readonly Supporters[] supporters;
    private readonly Billboards billboards;
    private readonly TrophyPresentation presentation;
    private readonly Benches benches;
    private readonly bool hasBenches = !MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_SUB_BENCHES);
    private readonly Banners banners;
    private IReadOnlyList<Label> notes = [];
    private eCutScene scene;
    private float flaredAt,
        lastTime,
        sceneSince;

    /// <param name="match">The match to show; it may have begun already.</param>
    /// <param name="day">The light and the weather; null for a clear night.</param>
    /// <param name="ground">The stadium; null for a large one that belongs to no club.</param>
    /// <param name="competition">The emblem of the competition, if there is one.</param>
    /// <param name="isFinal">Whether the match decides the competition.</param>
    /// <param name="coaches">The faces of both coaches, as far as they are known.</param>
    /// <param name="adverts">The addresses of the pictures on the boards round the pitch.</param>
    /// <param name="faces">Gives the portrait of a player by his id. Without it, his face is made from what the match knows of him.</param>
    public MatchScene(
        cMatch match,
        ClubLook home,
        ClubLook away,
        MatchTimeOfDay? day = null,
        GroundLook? ground = null,
        PictureRecipe? competition = null,
        bool isFinal = false,
        FaceRecipe?[]? coaches = null,
        IReadOnlyList<string>? adverts = null,
        Func<int, FaceRecipe>? faces = null
    )
    {
        this.match = match;
        ball = new(isOrange: day?.weather is MatchWeather.LIGHT_SNOW or MatchWeather.HEAVY_SNOW);
        var kits = new FixtureKitHelper(match.fixtureInfo);
        colours = ClubPaint.Pair(kits);
        var outfits = new Outfit[2];
        foreach (var team in match.teams)
        {
            bool isHome = team.homeAway == TeamID.HOME;
            var club = isHome ? home : away;
            var outfield = Outfit.Of(kits, isHome ? PitchPlayerType.HOME_PLAYER : PitchPlayerType.AWAY_PLAYER, club);
            var keeper = Outfit.Of(kits, isHome ? PitchPlayerType.HOME_GOALKEEPER : PitchPlayerType.AWAY_GOALKEEPER, club);
            foreach (var player in team.playerCache.Values)
                Add(player, faces?.Invoke(player.playerSetup.id), outfield, keeper);
            outfits[(int)team.homeAway] = outfield;
        }
        presentation = new(outfits[0], outfits[1]);
        names = new(men, colours);
        circles = new(men);
        officials = new(kits);
        ground ??= GroundLook.Sample;
        Lighting = day == null ? StadiumLight.Night : StadiumLight.Of(day, ground[StadiumPos.NORTH]);
        stands = new(home, away, ground.IsNeutral);
        stands.GenerateStadium(ground, showCrowd: true);
        benches = new(kits, outfits, ground[StadiumPos.NORTH].Level, coaches ?? new FaceRecipe?[2]);
        banners = new(new(home, away, competition), isFinal);
        crowd = new([.. stands.PeopleOf(isAway: false)], [.. stands.PeopleOf(isAway: true)]);
        supporters = ground.IsNeutral
            ? [new(home, stands.SeatsOf(isAway: false), 50, 28), new(away, stands.SeatsOf(isAway: true), 50, 28)]
            : [new(home, stands.SeatsOf(isAway: false), 84, 44), new(away, stands.SeatsOf(isAway: true), 16, 12)];
        stands.AreLampsOn = day?.useFloodLights ?? true;
        Marks = DevTools.AreOn ? new(match) : null;
        var sheet = new BoardSheet(adverts ?? []);
        Models =
        [
            .. Furniture.Create(home, ground.Mowing, out var boards, ground.IsNeutral ? away : null, sheet),
            .. stands.Models,
            .. Surroundings.Around(ground, home.Id),
            .. supporters.SelectMany(side => side.Models),
            .. Weather.Create(Lighting, day?.weather ?? MatchWeather.SUNNY),
            ball.Model,
            ball.Blot,
            .. circles.Models,
            .. men.Select(man => man.Figure.Model),
            .. officials.Models,
            .. armbands,
            .. presentation.Models,
            .. hasBenches ? benches.Models : [],
            .. banners.Models,
            .. Marks?.Models ?? [],
        ];
        billboards = new(boards, sheet);
        Show(match.liveMatchTime, 0);
    }

    public override IReadOnlyList<SceneModel> Models { get; }

    public override IReadOnlyList<Label> Labels => notes.Count == 0 ? names.Labels : [.. names.Labels, .. notes];

    /// <summary>Words on the pitch, for developers.</summary>
    public IReadOnlyList<PitchNote> Notes
    {
        set
        {
            if (value == field)
                return;
            field = value;
            notes = [.. value.Select(note => new Label(note.Words, note.Line) { Place = note.Place.ToScene(), Opacity = 1 })];
        }
    } = [];

    /// <summary>Gives the recorder that is at work, if there is one.</summary>
    public Func<ScreenRecorder?>? Frames { get; init; }

    public override ScreenRecorder? Recorder => Frames?.Invoke();

    /// <summary>Gives the moment of the match to show. Without it, that is the moment that the match has reached.</summary>
    public Func<float>? Moment { get; init; }

    /// <summary>The side that receives a trophy at the end.</summary>
    public TeamID Trophy { get; set; } = TeamID.UNDEFINED;

    /// <summary>Whether the match is paused.</summary>
    public bool IsHeld { get; set; }

    /// <summary>The replay of goals, if there is one.</summary>
    public GoalReplay? Replay { get; init; }

    /// <summary>A camera that stays on whatever happens; null lets the match choose.</summary>
    public CameraTypes? FixedCamera
    {
        get => director.Fixed;
        set => director.Fixed = value;
    }

    /// <summary>The free camera of a developer, which replaces all others while it is set.</summary>
    public Camera? OwnCamera { get; set; }

    internal PitchMarks? Marks { get; }

    internal Officials Officials => officials;

    internal IReadOnlyList<MatchMan> Men => men;

    /// <summary>The names above the players.</summary>
    internal NamePlates Names => names;

    public override void Advance(double seconds)
    {
        base.Advance(IsHeld ? 0 : seconds);
        Show(Moment?.Invoke() ?? match.liveMatchTime, (float)seconds);
    }

    public override void DrawFlat(PitchCanvas canvas)
    {
        var shown = MatchSample.Of(match, Moment?.Invoke() ?? match.liveMatchTime);
        shown.DrawMen(canvas, colours);
        canvas.Ball(shown.Ball);
    }

    private void Add(cPlayer player, FaceRecipe? face, Outfit outfield, Outfit keeper)
    {
        var setup = player.playerSetup;
        bool isKeeper = ((setup.preferredPosition != 0 ? setup.preferredPosition : setup.pos) & (int)PlayerPosition.GK) != 0;
        face ??= new FaceRecipe(
            setup.id,
            Skin: (byte)setup.skinColour,
            HairColour: (byte)setup.hairColour,
            Hair: (byte)setup.hairStyle,
            Beard: (byte)setup.facialHair
        );
        // The simple players of a side share one picture: shaved, beardless, and without name and number.
        bool isSimple = MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.SIMPLE_PLAYER_VISUALS),
            isPlain = isSimple || MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_KIT_TEXT);
        var sheet = new ManSheet(
            isKeeper ? keeper : outfield,
            isSimple ? new FaceRecipe(0, Skin: 1, HairColour: 1, Hair: 9, Beard: 1) : face,
            isPlain ? 0 : setup.number,
            isPlain ? "" : setup.kitName,
            !isSimple && setup.longSleeves
        );
        var man = new MatchMan(player, new Footballer(sheet, setup.height, setup.weight), isKeeper);
        men.Add(man);
        byNumber[(int)player.team.homeAway, player.playerNum] = man;
    }

    private void Show(float time, float seconds)
    {
        var state = match.findStateAt(time) ?? match.Shown;
        var at = match.ball.getPositionAbs(time).ToScene();
        // While a match runs by quickly, the legs move no faster than this, or they would be a blur.
        float step = Math.Clamp(time - lastTime, 0, seconds * FastestLegs);
        lastTime = time;
        var now = Directed(new(match, state, time, seconds, step, at, at) { IsHurried = IsHurried });
        if (now.Scorer is { } scorer)
            now = now with { Focus = ManOf(scorer.team, scorer.playerNum)?.Place ?? at };
        else if (now.IsCard)
            now = now with { Focus = officials.Referee.Place };
        else if (now is { Scene: eCutScene.PenaltyShootout, Info.celebrator: { } hero })
            now = now with { Focus = ManOf(now.Winner, hero)?.Place ?? at };
        for (int i = 0; i < men.Count; i++)
            men[i].IsShown = false;
        PartMen(state, time);
        for (int side = 0; side < 2; side++)
        {
            var team = state.teams[side];
            int captain = match.teams[side].GetCaptain()?.playerNum ?? 0;
            for (int i = 0, line = 1; i < team.playerCount; i++)
            {
                if (byNumber[side, team.players[i].playerNum] is not { } man)
                    continue;
                man.IsShown = true;
                man.Advance(now, man.Player.playerNum == captain ? 0 : line++);
                // During the break, players who have not reached the tunnel in time are hidden.
                man.Figure.Model.IsShown = now.Scene != eCutScene.TeamMatchDetails && state.engineState != engineStates.HALF_END_DEPART_END;
            }
        }
        officials.Advance(now);
        ball.Move(
            Ceremony.IsStanding(now) ? officials.Referee.Carried
            : match.ball.getPlayerAbs(time) is cPlayer holder && ManOf(holder.team.homeAway, holder.playerNum) is { IsShown: true } hands
                ? hands.Figure.Hands
            : at
        );
        UpdateCaptainsArmbands();
        Camera = OwnCamera ?? director.Advance(now, men, Replay, seconds);
        stands.ShowFor(Camera.Eye, Quality == QualityLevel.LOW);
        if (hasBenches)
            benches.Advance(now, men);
        banners.Advance(now);
        presentation.Advance(now, CaptainOf(now.Winner)?.Figure);
        names.Advance(now);
        circles.Advance(areShown: now is { Scene: eCutScene.None, IsBooking: false, Scorer: null } && Replay?.IsBusy != true);
        crowd.Advance(now);
        CheckFlares(now);
        float pace = match.soccerEngine.host.picture.TimeScale;
        if (director.IsQuick)
            billboards.AdvanceQuickly(pace == 0 ? 0 : seconds);
        else
            billboards.Advance(seconds, pace == 1f && Replay?.IsBusy != true);
    }

    /// <summary>
    /// The engine plans runs without regard to other players. A player who would stand inside another is drawn a little beside him.
    /// </summary>
    private void PartMen(cState state, float time)
    {
        var collision = match.playerCollision;
        collision.prepareNextState();
        for (int side = 0; side < 2; side++)
        {
            var team = state.teams[side];
            for (int i = 0; i < team.playerCount; i++)
            {
                if (byNumber[side, team.players[i].playerNum] is not { Player: var player })
                    continue;
                player.livePosition = MatchMan.PlaceOf(player, state, time);
                collision.addPerson(player);
            }
        }
        // After an injury, the players around the ball are close together and stay there while the injured player is treated, so they keep
        // less distance.
        bool areWaiting = state.engineState is >= engineStates.INJURY_ASSESS and <= engineStates.INJURY_TEMP_WITHDRAWAL;
        collision.update(time - match.simTime, areWaiting ? AtEase : cPlayerCollision.Close);
    }

    /// <summary>Adds the scene that is shown instead of play.</summary>
    private MatchMoment Directed(in MatchMoment now)
    {
        var next = CutScenes.Of(match, now.State, now.Time, Trophy);
        if (next != scene || now.Time < sceneSince)
            (scene, sceneSince) = (next, now.Time);
        return now with
        {
            Scene = scene,
            SceneAge = now.Time - sceneSince,
            Winner =
                scene == eCutScene.TrophyCelebration ? Trophy
                : scene == eCutScene.PenaltyShootout ? now.Info?.winners ?? TeamID.UNDEFINED
                : now.State.engineState is engineStates.MATCH_END or engineStates.MATCH_END_DEPART ? CutScenes.WinnerOf(match)
                : TeamID.UNDEFINED,
        };
    }

    private MatchMan? CaptainOf(TeamID side) =>
        side is TeamID.HOME or TeamID.AWAY && match.teams[(int)side].GetCaptain() is { } captain ? ManOf(side, captain.playerNum) : null;

    private MatchMan? ManOf(TeamID side, int number) => side is TeamID.HOME or TeamID.AWAY ? byNumber[(int)side, number] : null;

    private void UpdateCaptainsArmbands()
    {
        foreach (var team in match.teams)
        {
            var captain = team.GetCaptain() is { } player ? ManOf(team.homeAway, player.playerNum) : null;
            var band = armbands[(int)team.homeAway];
            band.IsShown = captain is { IsShown: true };
            if (band.IsShown)
                band.Place = captain!.Figure.PlaceOf(Bone.ArmLeft);
        }
    }

    private static SceneModel Armband() =>
        new(
            new Shape().Turned(0, default, [(-.075f, .073f, .075f), (-.135f, .071f, .073f)], default, Vector2.One),
            Copy.Of(new(.96f, .84f, .2f), .15f)
        );

    // Lets supporters burn flares for a goal, until it is replayed or the ball is back in the middle.
    private void CheckFlares(in MatchMoment now)
    {
        bool isReplay = Replay is { currentReplayPhase: not eMatchReplayPhase.NONE };
        if (now.State.engineState == engineStates.GOAL && !isReplay && now.State.time != flaredAt)
        {
            flaredAt = now.State.time;
            supporters[(int)now.GoalFor].SetOffFlares();
        }
        foreach (var side in supporters)
        {
            if (isReplay || now.State.engineState == engineStates.KICK_OFF_PREPARE)
                side.StopFlares();
            side.Advance(now.Seconds);
        }
    }
}
