using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>A player of the match as the user sees him. He is where the engine puts him, and moves as it says.</summary>
sealed class MatchMan
{
    private const float Attentive = 25f,
        Calm = 9f,
        MakingWay = 25f,
        GettingUp = 2.5f,
        BlendIn = .12f,
        BlendOut = .22f,
        Standing = .35f,
        Sidling = 1f,
        StanceTurn = 7f,
        Turning = 6f,
        Sprint = 6f,
        Fastest = 15f,
        AtHisFeet = 1f,
        Eyesight = 15f,
        HighestJump = .8f;

    private static readonly Move[] Idles = [Moves.Get("idle1"), Moves.Get("stand1"), Moves.Get("idle2"), Moves.Get("idle3")];
    private static readonly Move[] Sorry = [Moves.Get("sorry1"), Moves.Get("sorry2"), Moves.Get("sorry3")];
    private static readonly Move[] Rests = [Moves.Get("idle3"), Moves.Get("sorry3"), Moves.Get("idle2"), Moves.Get("sunkSitting")];
    private static readonly Move Ready = Moves.Get("ready"),
        KeeperReady = Moves.Get("keeperReady"),
        Hold = Moves.Get("hold"),
        HoldOver = Moves.Get("holdOver"),
        Wall = Moves.Get("wall"),
        Fists = Moves.Get("fists"),
        HandsOut = Moves.Get("handsOut"),
        Fall = Moves.Get("fall"),
        Save = Moves.Get("save"),
        Header = Moves.Get("header"),
        JumpHeader = Moves.Get("jumpHeader"),
        Overhead = Moves.Get("overhead"),
        ClapHigh = Moves.Get("clapHigh"),
        ClapLow = Moves.Get("clapLow");

    /// <summary>Where the middle of the ball is when he heads or kicks it, measured from the bone.</summary>
    private static readonly Vector3 Forehead = new(0, .2f, .2f),
        Laces = new(0, -.02f, .15f);

    private readonly bool isKeeper;
    private readonly BenchMan onBench;
    private readonly float own;
    private Posture stance;
    private Vector3 aside,
        before,
        shown,
        pace;
    private Vector3? stood;
    private float look,
        lies,
        time,
        turned;

    public MatchMan(cPlayer player, Footballer figure, bool isKeeper)
    {
        (Player, Figure, this.isKeeper) = (player, figure, isKeeper);
        // A number of his own, so that the players don't all breathe in step.
        own = (float)new Picks(player.playerSetup.id * 17L + player.playerNum).Next();
        onBench = new(figure, player.team.homeAway, own);
    }

    public cPlayer Player { get; }

    public Footballer Figure { get; }

    public Vector3 Place { get; private set; }

    public float Speed { get; private set; }

    /// <summary>Whether he is on the pitch.</summary>
    public bool IsShown
    {
        get;
        set => Figure.Model.IsShown = field = value;
    }

    /// <summary>Lets him watch the match from a seat on the bench.</summary>
    public void Sit(Vector3 seat, in MatchMoment now) => onBench.Advance(seat, isStanding: false, now);

    /// <summary>Shows him in a scene after the match, although he was not on the pitch at the end.</summary>
    public void Join(in ScenePart part, in MatchMoment now) => onBench.Join(part, now);

    /// <summary>Where the player is according to the match.</summary>
    public static v3d PlaceOf(cPlayer player, cState state, float time)
    {
        v3d at = player.newRun.positionAbs(time);
        if (
            state.engineState
            is engineStates.HALF_END_DEPART
                or engineStates.HALF_END_DEPART_END
                or engineStates.MATCH_END_DEPART
                or engineStates.SENDING_OFF
        )
            return Tunnel.WayOff(player.newRun.positionAbs(state.time), at, player.newRun.positionAbs(state.nextStateTime));
        // A player who fetches the ball from the stands must not be seen running through the boards.
        return state.engineState is >= engineStates.OUT_OF_PLAY and <= engineStates.TACTICS_CHANCE or engineStates.FREE_KICK_PREPARE
            ? cMatch.clampInsideWalls(at, .3f)
            : at;
    }

    /// <param name="line">His place in his side's line before the match.</param>
    public void Advance(in MatchMoment now, int line)
    {
        // Moves him aside smoothly, both when he makes way for another player and when he comes back.
        aside += (Player.collisionInfo.offset.ToScene() - aside) * (1 - MathF.Exp(-now.Seconds * MakingWay));
        Place = Player.livePosition.ToScene() + aside;
        float heading = now.Match.getRotationAbs(Player, now.Time);
        var speed = PaceAt(now);
        stood = now.IsOver || now.IsBreather ? stood ?? Place : Place;
        var part = PartOf(now, line, heading);
        if (part is { } own_)
        {
            (Place, speed) = (own_.Place, own_.Speed);
            turned += MathF.IEEERemainder(own_.Heading - turned, MathF.Tau) * (1 - MathF.Exp(-now.Seconds * Turning));
            heading = turned;
        }
        else
            turned = heading;
        Speed = speed.Length();
        var (sin, cos) = MathF.SinCos(heading);
        var way = new Vector2(speed.X * cos - speed.Z * sin, speed.X * sin + speed.Z * cos);
        Figure.Gait.Advance(way, now.Step);

        var (move, isStance) = part is { Move: { } asked } ? (asked, part.Value.HoldsArms) : StanceOf(now);
        var wanted = move.At((now.Time / move.Seconds + own) % 1);
        stance.Blend(wanted, 1 - MathF.Exp(-now.Seconds * StanceTurn));
        var posture = stance;
        Figure.Gait.Apply(ref posture, way);
        if (isStance)
            posture.Blend(stance, 1, Joint.Bend, Joint.ElbowR);
        LookAround(ref posture, now, heading);
        if (!now.IsOver)
            Act(ref posture, now);
        LieDown(ref posture, now);
        Figure.Stand(Place, heading, posture);
    }

    /// <summary>
    /// His speed, from which the movement of his legs follows. It goes by the way that is seen, so that his legs stand still while he waits
    /// at the boards for the ball, or while another player blocks his way.
    /// </summary>
    private Vector3 PaceAt(in MatchMoment now)
    {
        var at = Player.livePosition.ToScene();
        float passed = now.Time - time;
        if (passed != 0)
        {
            pace = (at - before) / passed;
            var seen = (Place - shown) / passed;
            if (seen.LengthSquared() < pace.LengthSquared())
                pace = seen;
        }
        // After a replay or a skipped stretch he is suddenly elsewhere, so his speed comes from the match.
        if (passed < 0 || pace.Length() > Fastest)
            pace = Player.newRun.velocityAbs(now.Time).ToScene();
        (before, shown, time) = (at, Place, now.Time);
        return pace;
    }

    private ScenePart? PartOf(in MatchMoment now, int line, float heading) =>
        Ceremony.IsOn(now.State) ? Ceremony.Of(Player.team.homeAway, line, Place, heading, now)
        : now.IsOver ? FinalWhistle.Of(Player.team.homeAway, line, stood ?? Place, heading, own, now)
        : now.IsBreather ? new ScenePart(stood ?? Place, default, turned, Rests[(int)(own * Rests.Length)])
        : null;

    // His posture while he does nothing in particular, and whether his arms stay like that while he runs.
    private (Move Move, bool Holds) StanceOf(in MatchMoment now)
    {
        if (now.Match.ball.getPlayerAbs(now.Time) == Player)
            return (now.State.engineState is engineStates.THROW_IN or engineStates.THROW_IN_PREPARE ? HoldOver : Hold, true);
        if (now.Scorer is { } scorer)
        {
            if (now.GoalFor != Player.team.homeAway)
                return isKeeper || Speed > Standing ? (Idles[0], false) : (Sorry[(int)(own * Sorry.Length)], false);
            return scorer.playerNum == Player.playerNum && scorer.team == Player.team.homeAway
                ? (HandsOut, true)
                : (own < .5f ? Fists : HandsOut, true);
        }
        if (Ceremony.IsStanding(now) || now.IsOver)
            return (Idles[0], false);
        if (now.Scene == eCutScene.PenaltyShootout)
            return now.Winner == Player.team.homeAway ? (own < .5f ? Fists : HandsOut, true) : (Sorry[(int)(own * Sorry.Length)], false);
        var info = now.State.engineStateInfo;
        if (
            now.State.engineState is engineStates.FREE_KICK or engineStates.FREE_KICK_PREPARE
            && Player.team.homeAway != now.State.teamInPlay
            && Speed < Standing
            && info?.wallPlayers?.Contains(Player.playerNum) == true
        )
            return (Wall, false);
        if (now.State.engineState == engineStates.SUB_START && info?.team == Player.team.homeAway)
        {
            if (info.playersOff?.Contains(Player.playerNum) == true && Speed > .1f)
                return (ClapHigh, true);
            if (info.playersOn?.Contains(Player.playerNum) == true && Speed < .5f)
                return (ClapLow, true);
        }
        if (Player.IsGoalkeeper && Player.team.homeAway != now.State.teamInPlay && now.IsPenaltyDue && Speed < Sidling)
            return (KeeperReady, false);
        float away = Vector3.Distance(Place, now.Ball);
        if (now.InPlay && away < Attentive)
            return (
                isKeeper ? KeeperReady
                : away < Calm ? Ready
                : Idles[0],
                false
            );
        return (Idles[(int)(own * Idles.Length)], false);
    }

    // Turns his head to where everybody looks, as far as a neck can turn. A player who sprints or has the ball at his feet looks ahead. So
    // does a goalkeeper, whose whole body faces the ball.
    private void LookAround(ref Posture posture, in MatchMoment now, float heading)
    {
        const float furthest = 70,
            degree = 180 / MathF.PI;
        var way = now.Focus - Place;
        float wanted = 0;
        if (
            way.Length() is > AtHisFeet and < Eyesight
            && Speed < Sprint
            && !now.IsHurried
            && !(isKeeper && now.Focus == now.Ball)
            && !Ceremony.IsStanding(now)
            && !now.IsOver
        )
        {
            float side = MathF.IEEERemainder(MathF.Atan2(way.X, way.Z) - heading, MathF.Tau) * degree;
            wanted = MathF.Abs(side) > 140 ? 0 : Math.Clamp(side, -furthest, furthest);
        }
        look += (wanted - look) * (1 - MathF.Exp(-now.Seconds * 6));
        posture[Joint.Look] += look * .8f - posture[Joint.Twist] * .5f;
    }

    // Shows the animations that the engine has listed for this moment: the latest one, blended over the one before it.
    private void Act(ref Posture posture, in MatchMoment now)
    {
        (cPlayerAnimation? Entry, float Length) latest = default,
            before = default;
        foreach (var entry in Player.animationList)
        {
            if (entry.time > now.Time)
                continue;
            float length = LengthOf(entry, now);
            if (now.Time >= entry.time + length)
                continue;
            if (latest.Entry == null || entry.time >= latest.Entry.time)
                (before, latest) = (latest, (entry, length));
            else if (before.Entry == null || entry.time >= before.Entry.time)
                before = (entry, length);
        }
        Act(ref posture, now, before.Entry, before.Length);
        Act(ref posture, now, latest.Entry, latest.Length);
    }

    // An injured player stays down until he is helped up.
    private void LieDown(ref Posture posture, in MatchMoment now)
    {
        const float hurt = .45f;
        bool isDown =
            now.State.engineState is >= engineStates.INJURY_ASSESS and <= engineStates.INJURY_MEDICS_ASSESS
            && now.Info is { } info
            && info.team == Player.team.homeAway
            && info.playerNum == Player.playerNum;
        if (!isDown && lies < .01f)
            return;
        lies += ((isDown ? 1 : 0) - lies) * (1 - MathF.Exp(-now.Seconds * GettingUp));
        posture.Blend(Fall.At(hurt), lies);
    }

    private void Act(ref Posture posture, in MatchMoment now, cPlayerAnimation? current, float length)
    {
        if (current == null || MoveOf(current) is not { } move)
            return;
        float age = now.Time - current.time,
            share = move.Loops ? age / move.Seconds % 1 : move.ShareAt(age / length, ContactOf(current, length));
        var action = move.At(share);
        if (current.animationID == PlayerAnimation.DIVE_START)
            Reach(ref action, move, current.targetPos, share);
        else
            Leap(ref action, move, now.Match.ball.getPositionAbs(current.time + ContactOf(current, length) * length).vz);
        if (current.mirror)
            action = action.Mirrored();
        float weight = WeightOf(current, age, length);
        if (move.IsUpper)
            posture.Blend(action, weight, Joint.Bend, Joint.ElbowR);
        else
            posture.Blend(action, weight);
    }

    // How much an animation changes the posture at a moment. Each clip has its own curve: a shot moves the whole body at once, while a
    // touch at full pace hardly shows.
    private static float WeightOf(cPlayerAnimation entry, float age, float length)
    {
        if (entry.clipData is { } clip && entry.animationID != PlayerAnimation.DIVE_START)
            return clip.BlendWeight(age / length) * clip.maxLayerWeight;
        float weight = Math.Clamp(MathF.Min(age / BlendIn, (length - age) / BlendOut), 0, 1);
        return weight * weight * (3 - 2 * weight);
    }

    // Stretches a dive only as far as needed. The nearer the ball is, the less the goalkeeper throws himself, and he jumps no higher than
    // his hands must reach.
    private void Reach(ref Posture dive, Move move, v3d target, float share)
    {
        const float start = .1f,
            length = .34f;
        dive = Stretched(move, target, share, out float flight);
        var highest = Stretched(move, target, start + length / 2, out _);
        dive[Joint.Lift] = flight * Math.Clamp(Figure.Lack(target.vz, highest, Bone.HandRight, default), 0, HighestJump);

        static Posture Stretched(Move move, v3d target, float share, out float flight)
        {
            float across = Math.Clamp(MathF.Abs(target.vy) / 2.2f, 0, 1);
            flight = MathF.Max(0, MathF.Sin(Math.Clamp((share - start) / length, 0, 1) * MathF.PI));
            Posture near = Save.At(share),
                far = move.At(share);
            far[Joint.Roll] -= flight * Math.Clamp(target.vz - .6f, 0, 1.4f) * 22;
            near.Blend(far, Math.Clamp(across * 1.6f, 0, 1));
            return near;
        }
    }

    // A player who heads the ball or kicks it overhead jumps just as high as he must to meet it.
    private void Leap(ref Posture jump, Move move, float height)
    {
        bool isKick = move == Overhead;
        if (!isKick && move != Header && move != JumpHeader)
            return;
        var contact = move.At(move.Contact);
        float lift = contact[Joint.Lift],
            lack = isKick ? Figure.Lack(height, contact, Bone.FootRight, Laces) : Figure.Lack(height, contact, Bone.Head, Forehead);
        jump[Joint.Lift] = MathF.Max(0, jump[Joint.Lift] * (lift + lack) / lift);
    }

    private static Move? MoveOf(cPlayerAnimation entry) =>
        entry.animationID == PlayerAnimation.CELEBRATION ? Moves.Of((celebTypes)entry.celebrationType) : Moves.Of(entry.animationID);

    // The share of an animation at which the ball is met.
    private float ContactOf(cPlayerAnimation entry, float length) =>
        entry.animationID == PlayerAnimation.DIVE_START ? DiveTime(entry) / length
        : entry.clipData is { makesContact: true } clip ? clip.contactTime
        : 0;

    private float DiveTime(cPlayerAnimation entry) =>
        Player.soccerEngine.clips.GetDiveTime(MathF.Abs(entry.targetPos.vy), entry.targetPos.vz);

    private float LengthOf(cPlayerAnimation entry, in MatchMoment now)
    {
        if (entry.animationID is PlayerAnimation.CELEBRATION or PlayerAnimation.FLOURISH or PlayerAnimation.BACKRGOUND_FLOURISH)
            return now.State.engineState is engineStates.GOAL or engineStates.SHOOTOUT_LOOP or engineStates.SHOOTOUT_CELEBRATE
                ? MathF.Max(4, now.State.nextStateTime - entry.time)
                : 0;
        if (entry.animationID == PlayerAnimation.DIVE_START)
            return DiveTime(entry) + Player.soccerEngine.clips.GetGetUpTime(MathF.Abs(entry.targetPos.vy), entry.targetPos.vz);
        return entry.clipData?.Duration ?? MoveOf(entry)?.Seconds ?? 0;
    }
}
