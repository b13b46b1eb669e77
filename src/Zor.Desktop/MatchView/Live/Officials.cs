/*
 * Moves the referee, the linesmen, the physio and the medics to where the match has them, and
 * derives their gestures, cards and flags from its state. Advance either hides them all, during
 * the team details scene, or moves the referee, then the linesmen, then the helpers. Cards and
 * flags are models of their own that are pinned to a hand bone, so they are placed only after
 * their holder has advanced. The properties and FlagOf report what the last Advance left behind.
 */
using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>The referee, his assistants, the physio and the medics. All of them only do what the match says.</summary>
sealed class Officials
{
    /// <summary>The share of the gesture after which an assistant keeps the flag up until his signal ends.</summary>
    private const float FlagHeld = .5f;

    /// <summary>The share of the gesture for a second yellow card after which the referee holds the red one.</summary>
    private const float SecondCard = .55f;

    /// <summary>
    /// Beside is the offset of a medic in both x and z. BehindPhysio is no distance but a factor on
    /// that offset, which makes 1.76 of 1.1.
    /// </summary>
    private const float Beside = 1.1f,
        BehindPhysio = 1.6f;

    /// <summary>
    /// The length of a move, in Seconds, turns elapsed time into the share of the gesture that is
    /// done: 0 is its start, 1 its end.
    /// </summary>
    private static readonly Move Card = Moves.Get("card"),
        Warning = Moves.Get("warning"),
        Whistle = Moves.Get("whistle"),
        Carrying = Moves.Get("carry"),
        Point = Moves.Get("point"),
        FlagUp = Moves.Get("flagUp"),
        FlagOut = Moves.Get("flagOut"),
        FlagDown = Moves.Get("flagDown");

    private static readonly Vector3 Yellow = new(1, .92f, .016f),
        Red = new(1, .05f, .04f);

    private readonly Official referee,
        physio;
    private readonly Official[] linesmen,
        medics;
    /// <summary>
    /// The last signal of each linesman and the match time at which it began. The index is the same
    /// as in linesmen, flags and the match's own linesmen.
    /// </summary>
    private readonly (int Signal, float Since)[] signals = new (int, float)[2];
    private readonly SceneModel yellowCard,
        redCard;
    private readonly SceneModel[] flags;

    public Officials(FixtureKitHelper kits)
    {
        referee = new(Outfit.Of(kits, PitchPlayerType.REFEREE), new FaceRecipe(31, 38, Skin: 1, HairColour: 2, Hair: 1, Beard: 1));
        var lines = Outfit.Of(kits, PitchPlayerType.LINESMAN);
        linesmen =
        [
            new(lines, new FaceRecipe(124, 33, Skin: 4, HairColour: 1, Hair: 12, Beard: 2)),
            new(lines, new FaceRecipe(77, 41, Skin: 1, HairColour: 3, Hair: 8, Beard: 1)),
        ];
        OnThePitch = [referee, .. linesmen];
        // Official derives long sleeves from HasTrousers, so setting it here changes the sleeves
        // as well as the legs. The same goes for the medics.
        physio = new(
            Outfit.Of(kits, PitchPlayerType.PHYSIO) with
            {
                HasTrousers = true,
            },
            new FaceRecipe(45, 36, Skin: 1, HairColour: 5, Hair: 7, Beard: 1)
        );
        var helpers = Outfit.Of(kits, PitchPlayerType.MEDIC) with { HasTrousers = true };
        medics =
        [
            new(helpers, new FaceRecipe(62, 29, Skin: 2, HairColour: 1, Hair: 8, Beard: 3)),
            new(helpers, new FaceRecipe(93, 44, Skin: 4, HairColour: 8, Hair: 1, Beard: 1)),
        ];
        // Cards and flags are modelled relative to the hand bone, whose matrix becomes their
        // Place. That is why their shapes lie at negative y instead of round the origin.
        var card = new Shape().Sheet(new(-.06f, -.42f, 0), new(.12f, 0, 0), new(0, .16f, 0), Vector2.One);
        (yellowCard, redCard) = (new(card, Copy.Of(Yellow, .5f)), new(card, Copy.Of(Red, .5f)));
        var flag = new Shape()
            .Pole(new(0, -.3f, 0), new(0, -.95f, 0), .012f, 4)
            .Sheet(new(0, -.93f, 0), new(0, 0, .4f), new(0, .34f, 0), Vector2.One);
        flags = [new(flag, Copy.Of(new(1, .3f, .1f), .2f)), new(flag, Copy.Of(new(1, .85f, .1f), .2f))];
    }

    public IEnumerable<SceneModel> Models =>
        [
            referee.Figure.Model,
            .. linesmen.Select(man => man.Figure.Model),
            physio.Figure.Model,
            .. medics.Select(man => man.Figure.Model),
            yellowCard,
            redCard,
            .. flags,
        ];

    public Official Referee => referee;

    /// <summary>The officials who are always on the pitch: the referee and his assistants.</summary>
    public IReadOnlyList<Official> OnThePitch { get; }

    public bool ShowsYellow => yellowCard.IsShown;

    public bool ShowsRed => redCard.IsShown;

    public bool HasPhysio => physio.IsShown;

    /// <summary>
    /// Asking the first medic is enough, since both are shown and hidden together.
    /// </summary>
    public bool HasMedics => medics[0].IsShown;

    /// <summary>How high an assistant's flag is above his shoulder.</summary>
    /// <param name="linesman">The number of the assistant in the match.</param>
    public float FlagOf(int linesman)
    {
        // This is the far end of the pole, at -.95 in the flag's own space, carried into the scene
        // by the place that MoveLinesman last gave it.
        var top = Vector3.Transform(new(0, -.95f, 0), flags[linesman].Place);
        return top.Y - linesmen[linesman].Figure.PlaceOf(Bone.ArmRight).Translation.Y;
    }

    public void Advance(in MatchMoment now)
    {
        if (now.Scene == eCutScene.TeamMatchDetails)
        {
            Hide();
            return;
        }
        MoveReferee(now);
        for (int i = 0; i < linesmen.Length; i++)
            MoveLinesman(i, now);
        MoveHelpers(now);
    }

    /// <summary>
    /// Official.Hide also marks a man as new, so when he returns he is put straight at his place
    /// instead of gliding there from the old one.
    /// </summary>
    private void Hide()
    {
        referee.Hide();
        physio.Hide();
        foreach (var man in medics)
            man.Hide();
        yellowCard.IsShown = redCard.IsShown = false;
        for (int i = 0; i < linesmen.Length; i++)
        {
            linesmen[i].Hide();
            flags[i].IsShown = false;
        }
    }

    /// <summary>The place of the booked or injured player.</summary>
    private static Vector3? Concerned(in MatchMoment now)
    {
        // Null if there is no info, no team of the two, no number, or no such player in the cache.
        // The check of the side also guards the index into teams. Callers bring their own
        // fallback: the ball for the referee, the physio's place for the helpers.
        var info = now.Info;
        return
            info is { team: { } side and (TeamID.HOME or TeamID.AWAY), playerNum: { } number }
            && now.Match.teams[(int)side].playerCache.TryGetValue(number, out var player)
            ? player.newRun.positionAbs(now.Time).ToScene()
            : null;
    }

    private void MoveReferee(in MatchMoment now)
    {
        var state = now.State;
        // Both cards are cleared first, so that one shows only while the state below asks for it.
        yellowCard.IsShown = redCard.IsShown = false;
        Move? gesture = null;
        float share = 0;
        switch (state.engineState)
        {
            case engineStates.YELLOW_CARD or engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD:
                (gesture, share) = (Card, now.Age / Card.Seconds);
                // For a second yellow card, the yellow one shows from .1 to .55 of the gesture and
                // the red one from there to .95. At the very start and end the hand is empty.
                bool isRed =
                    state.engineState == engineStates.RED_CARD
                    || state.engineState == engineStates.SECOND_YELLOW_CARD && share > SecondCard;
                (isRed ? redCard : yellowCard).IsShown = share is > .1f and < .95f;
                break;
            case engineStates.NO_CARD when now.Info?.refState == refStates.WARNING:
                (gesture, share) = (Warning, now.Age / Warning.Seconds);
                break;
            // The range goes by the numeric order of the enum, so whatever lies between these two
            // values gets the whistle too.
            case >= engineStates.FIRST_HALF_END and <= engineStates.ET_SECOND_HALF_END:
                (gesture, share) = (Whistle, now.Age / Whistle.Seconds);
                break;
            case engineStates.FREE_KICK_PREPARE:
                (gesture, share) = (Point, now.Age / Point.Seconds);
                break;
            default:
                if (state.action == actions.FOUL && !now.IsCard)
                    (gesture, share) = (Whistle, now.Age / Whistle.Seconds);
                break;
        }
        bool facesMan =
            now.IsCard
            || state.engineState
                is engineStates.INJURY_ASSESS
                    or engineStates.INJURY_PHYSIO_RUN_ON
                    or engineStates.INJURY_PHYSIO_ASSESS
                    or engineStates.INJURY;
        // During the ceremony his place and gesture come from there, whatever the switch chose.
        // Otherwise the gesture is dropped once its share reaches 1, and the arm sinks back. If
        // the player concerned can't be found, he looks at the ball.
        referee.Advance(
            Ceremony.IsStanding(now) ? Ceremony.PlaceOf(0, now) : PlaceOf(now.Match.referee, now),
            now,
            facesMan ? Concerned(now) ?? now.Ball : now.Ball,
            Ceremony.IsStanding(now) ? Carrying
                : share < 1 ? gesture
                : null,
            share,
            stares: facesMan
        );
        yellowCard.Place = redCard.Place = referee.Figure.PlaceOf(Bone.HandRight);
    }

    private static Vector3 PlaceOf(cOfficial official, in MatchMoment now) => official.newRun.positionAbs(now.Time).ToScene();

    private void MoveLinesman(int i, in MatchMoment now)
    {
        var official = now.Match.linesmen[i];
        int signal = now.Match.GetSignal(official, now.State);
        // The clock of a signal restarts when the signal changes, and also when match time jumps
        // back before its start, as the elapsed time would be negative otherwise.
        if (signal != signals[i].Signal || now.Time < signals[i].Since)
            signals[i] = (signal, now.Time);
        // Offside runs the move up to half its length and holds it there. A throw-in without a
        // valid team falls through to the lowered flag. A way other than zero lets Official choose
        // the hand on that side; without one it is the right hand.
        var (gesture, share, way) = signal switch
        {
            linesmanStates.OFFSIDE => (FlagUp, MathF.Min((now.Time - signals[i].Since) / FlagUp.Seconds, FlagHeld), default(Vector3)),
            // The flag points to the goal that the side with the throw attacks.
            linesmanStates.THROW_IN when now.State.teamInPlay is TeamID.HOME or TeamID.AWAY => (
                FlagOut,
                0,
                new Vector3(now.State.teams[(int)now.State.teamInPlay].goalDirection, 0, 0)
            ),
            _ => (FlagDown, 0, default),
        };
        linesmen[i]
            .Advance(Ceremony.IsStanding(now) ? Ceremony.PlaceOf(i + 1, now) : PlaceOf(official, now), now, now.Ball, gesture, share, way);
        flags[i].IsShown = true;
        // Advance may have changed the hand, so it is read only now.
        flags[i].Place = linesmen[i].Figure.PlaceOf(linesmen[i].Hand);
    }

    private void MoveHelpers(in MatchMoment now)
    {
        bool isNeeded = now.Match.GetSignal(now.Match.physio, now.State) != physioStates.NONE;
        // If the injury needs medics, they run on together with the physio.
        bool hasMedics =
            isNeeded
            && (
                now.Match.GetSignal(now.Match.medics, now.State) != medicsStates.NONE
                || now.Info?.injID is { } injury && cInjuries.needsMedics(cInjuries.data[injury])
            );
        // Hiding has to come before the early return, or helpers who are no longer needed would
        // stay in view.
        if (!isNeeded)
            physio.Hide();
        if (!hasMedics)
            foreach (var man in medics)
                man.Hide();
        if (!isNeeded)
            return;
        var place = PlaceOf(now.Match.physio, now);
        var injured = Concerned(now) ?? place;
        bool treats = now.State.engineState is engineStates.INJURY_PHYSIO_ASSESS or engineStates.INJURY_MEDICS_ASSESS;
        // The physio and the medics hurry, so they keep up with the match's positions however fast
        // these move.
        physio.Advance(place, now, injured, kneels: treats, hurries: true);
        for (int i = 0; hasMedics && i < medics.Length; i++)
        {
            // Beside the injured player, on the side where the physio is not. On the way there, behind the physio.
            var aside = new Vector3(i == 0 ? -Beside : Beside, 0, Beside);
            // The product is positive if the medic's offset and the physio lie on the same side of
            // the injured player in x. With the physio at +.5, the second medic (+1.1) moves out
            // to 1.76 in x and z, and the first (-1.1) keeps his place.
            if (treats && aside.X * (place.X - injured.X) > 0)
                aside *= BehindPhysio;
            medics[i].Advance((treats ? injured : place) + aside, now, injured, kneels: treats && i == 0, hurries: true);
        }
    }
}
