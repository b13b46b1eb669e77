using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The scenes after a match. The winners thank their supporters and the losers sink to the ground. After a draw, the players shake hands.
/// The winners of a competition lift their trophy.
/// </summary>
static class FinalWhistle
{
    /// <summary>Where the trophy is handed over.</summary>
    public static readonly Vector3 Podium = new(0, 0, 5);

    /// <summary>Seconds for which the captain keeps everybody waiting with the trophy in his hands before he lifts it.</summary>
    public const float Lifted = 3.6f;

    private const float BeforeFans = 44,
        FansGap = 1.7f,
        Understood = 3f,
        Jog = 4.4f,
        Stroll = 1.5f,
        Handshake = 2.6f,
        TowardsMainStand = MathF.PI;

    /// <summary>How many metres the players on the two steps of the podium stand apart.</summary>
    private const float Shoulders = .82f;

    private static readonly Move[] Glad = [Moves.Get("cheer"), Moves.Get("fists"), Moves.Get("sky"), Moves.Get("handsOut")];
    private static readonly Move[] Sunk =
    [
        Moves.Get("sunkSitting"),
        Moves.Get("sunkKneeling"),
        Moves.Get("sunkLying"),
        Moves.Get("sorry3"),
        Moves.Get("sorry1"),
        Moves.Get("sorry2"),
    ];
    private static readonly Move Cheer = Moves.Get("cheer"),
        KneelCheer = Moves.Get("kneelCheer"),
        Await = Moves.Get("await"),
        HoldCup = Moves.Get("holdCup"),
        LiftCup = Moves.Get("liftCup"),
        ClapHigh = Moves.Get("clapHigh"),
        ClapLow = Moves.Get("clapLow"),
        Shake = Moves.Get("shakeHands"),
        Idle = Moves.Get("idle2");

    private static readonly Shot[] WinShots =
    [
        new(4, ShotOf.Winner, new(2.4f, 1.5f, -4.6f), new(1.2f, 1.5f, -5), new(0, 1.2f, 0), new(0, 1.2f, 0), 38),
        new(4, ShotOf.Loser, new(-2.2f, 1.3f, -4.4f), new(-2.9f, 1.2f, -3.8f), new(0, .6f, 0), new(0, .6f, 0), 38),
        // This shot shows the winners' bench.
        new(2.8f, ShotOf.Ground, new(-8, 3.5f, -37), new(-10, 3.4f, -37.5f), new(-13.4f, 1, -44.6f), new(-13.8f, 1, -44.6f), 38),
        new(10, ShotOf.Ground, new(53.6f, 2.8f, -15), new(53, 2.2f, -9.5f), new(38, 1, 1), new(43, 1, -1), 46),
        new(12, ShotOf.Ground, new(36, 3.4f, -8), new(37.5f, 3, 7), new(56, 3.6f, 1), new(56, 3.6f, -1), 50),
    ];

    private static readonly Shot[] DrawShots =
    [
        new(5, ShotOf.Ground, new(-8, 14, -58), new(4, 12, -56), new(0, 1, 0), new(0, 1, 0), 17),
        new(6, ShotOf.Winner, new(2.6f, 1.5f, -4.6f), new(-1.6f, 1.5f, -4.9f), new(0, 1.2f, 0), new(0, 1.2f, 0), 38),
        new(20, ShotOf.Ground, new(-11, 2.1f, -15), new(10, 2.1f, -15), new(-3, 1.8f, 0), new(3, 1.8f, 0), 46),
    ];

    private static readonly Shot[] TrophyShots =
    [
        new(
            5.4f,
            ShotOf.Ground,
            Podium + new Vector3(0, 1.9f, -10.4f),
            Podium + new Vector3(0, 2f, -7.6f),
            Podium + new Vector3(0, 1.6f, 0),
            Podium + new Vector3(0, 1.8f, 0),
            38
        ),
        new(
            6,
            ShotOf.Ground,
            Podium + new Vector3(-8.5f, 1.3f, -7),
            Podium + new Vector3(5.5f, 2.8f, -8.6f),
            Podium + new Vector3(0, 1.7f, .6f),
            Podium + new Vector3(0, 1.7f, .6f),
            42
        ),
        new(
            7,
            ShotOf.Ground,
            Podium + new Vector3(9, 4.6f, -12),
            Podium + new Vector3(-4, 7, -15),
            Podium + new Vector3(0, 2.2f, 1),
            Podium + new Vector3(0, 2.6f, 2),
            44
        ),
        new(
            14,
            ShotOf.Ground,
            Podium + new Vector3(3, 2.3f, -7.2f),
            Podium + new Vector3(-3.2f, 2.2f, -7.6f),
            Podium + new Vector3(0, 1.8f, 0),
            Podium + new Vector3(0, 1.8f, 0),
            38
        ),
    ];

    public static ReadOnlySpan<Shot> ShotsOf(eCutScene scene) =>
        scene switch
        {
            eCutScene.TrophyCelebration => TrophyShots,
            eCutScene.PostMatchDraw => DrawShots,
            _ => WinShots,
        };

    /// <summary>The end of the stadium where a side's supporters sit: -1 or 1.</summary>
    public static float EndOf(TeamID side) => side == TeamID.AWAY ? -1 : 1;

    /// <param name="place">His place in his side's line; the captain is the first.</param>
    /// <param name="from">Where he was at the final whistle.</param>
    /// <param name="own">From 0 to 1: a number of his own that makes him act differently from the others.</param>
    public static ScenePart Of(TeamID side, int place, Vector3 from, float facing, float own, in MatchMoment now) =>
        now.Scene switch
        {
            eCutScene.TrophyCelebration => side == now.Winner ? OnPodium(place, own, now.SceneAge) : Honours(place, own),
            eCutScene.PostMatchDraw => ShakesHands(side, place, from, own, now.SceneAge),
            _ when side == now.Winner => ThanksFans(side, place, from, facing, own, now.SceneAge),
            _ => new(from, default, facing, now.SceneAge < own * Understood ? Sunk[4] : Sunk[(int)(own * Sunk.Length)]),
        };

    private static ScenePart ThanksFans(TeamID side, int place, Vector3 from, float facing, float own, float time)
    {
        float end = EndOf(side),
            begins = Understood + own;
        if (time < begins)
            return new(from, default, facing, Glad[(int)(own * Glad.Length)], true);
        float aside = (place % 2 == 0 ? 1 : -1) * ((place + 1) / 2) * FansGap;
        return ScenePart.Walk(
            from,
            new(end * (BeforeFans + own * 1.4f), 0, aside),
            time - begins,
            Jog + own * .6f,
            end * MathF.PI / 2,
            own < .3f ? Cheer : ClapHigh,
            true
        );
    }

    // Opponents with the same place in their lines meet in the middle of the pitch and shake hands.
    private static ScenePart ShakesHands(TeamID side, int place, Vector3 from, float own, float time)
    {
        const float apart = .42f;
        float end = side == TeamID.HOME ? -1 : 1;
        var meeting = new Vector3((place % 4 - 1.5f) * 3.4f, 0, (place / 4 - 1) * 4.2f);
        var there = meeting + new Vector3(end * apart, 0, 0);
        // All players arrive at the same moment, however far they have to go.
        const float meet = 5.5f;
        float pace = MathF.Max(Vector3.Distance(from, there) / meet, .1f);
        return time < meet + Handshake ? ScenePart.Walk(from, there, time, pace, -end * MathF.PI / 2, Shake)
            : own < .6f ? new(there, default, TowardsMainStand, ClapHigh)
            : ScenePart.Walk(there, there + new Vector3(end * 9, 0, -6), time - meet - Handshake, Stroll, TowardsMainStand, ClapLow);
    }

    private static ScenePart OnPodium(int place, float own, float time)
    {
        bool isLifted = time > Lifted;
        if (place == 0)
            return new(
                Podium + new Vector3(0, TrophyPresentation.FirstStep, -.1f),
                default,
                TowardsMainStand,
                isLifted ? LiftCup : HoldCup
            );
        int row = (place - 1) / 6,
            column = (place - 1) % 6;
        float aside = (column % 2 == 0 ? 1 : -1) * (column / 2 + (row == 0 ? 1f : .5f)) * Shoulders;
        return new(
            Podium + new Vector3(aside, row == 0 ? TrophyPresentation.FirstStep : TrophyPresentation.SecondStep, row == 0 ? .25f : 1.25f),
            default,
            TowardsMainStand - aside * .08f,
            !isLifted ? Await
                : own < .75f ? Cheer
                : ClapHigh
        );
    }

    /// <summary>Substitutes kneel in front of the players on the podium.</summary>
    public static ScenePart BeforePodium(int place)
    {
        float aside = (place % 2 == 0 ? 1 : -1) * (.62f + place / 2 * Shoulders);
        return new(Podium + new Vector3(aside, 0, -1.75f), default, TowardsMainStand, KneelCheer);
    }

    /// <summary>The winners' coach and his staff stand at the end of the podium.</summary>
    public static ScenePart BesidePodium(int place)
    {
        var at = Podium + new Vector3(3.9f + place * .85f, 0, place * .3f);
        return new(at, default, ScenePart.HeadingOf(Podium - new Vector3(0, 0, 2) - at), place == 0 ? Cheer : ClapHigh);
    }

    // The losers stand beside the podium in two rows and clap.
    private static ScenePart Honours(int place, float own)
    {
        var at = Podium + new Vector3(-6.5f - place % 6 * .95f, 0, 1.2f + place / 6 * 1.2f);
        return new(at, default, ScenePart.HeadingOf(Podium - at) + .3f, own < .7f ? ClapLow : Idle);
    }
}
