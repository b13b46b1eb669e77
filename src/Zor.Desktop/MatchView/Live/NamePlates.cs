/*
 * Decides frame by frame which players' names are visible and how opaque they are. Advance finds
 * the shown man nearest the ball who is not on the side next in play, asks IsNamed about the
 * players in turn, and feeds the answers into two timers that drive the opacity. Labels and timers
 * belong to the men by index and carry over between calls, so the list must keep its order and
 * length.
 */
using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The names above the player who has the ball or will have it next, and above the nearest opponent. They fade slowly, so that quick passes
/// don't make them flicker.
/// </summary>
sealed class NamePlates
{
    /// <summary>
    /// In seconds. A name that is wanted waits .5, then fades in over .5, so it is full after about
    /// 1. Once full, it stays for 2 after it stops mattering and then fades out over .5.
    /// </summary>
    private const float ShowDelay = .5f,
        HideDelay = 2f,
        Fade = .5f;

    private readonly IReadOnlyList<MatchMan> men;
    private readonly Label[] labels;
    private readonly float[] shownFor,
        hiddenFor;

    public NamePlates(IReadOnlyList<MatchMan> men, (ClubPaint Home, ClubPaint Away) colours)
    {
        this.men = men;
        labels =
        [
            .. men.Select(man => new Label(
                man.Player.playerSetup.CalledName,
                (man.Player.team.homeAway == TeamID.HOME ? colours.Home : colours.Away).Fill
            )),
        ];
        (shownFor, hiddenFor) = (new float[men.Count], new float[men.Count]);
    }

    public IReadOnlyList<Label> Labels => labels;

    /// <summary>0 shows no names, 1 those that matter now, 2 all.</summary>
    public int Mode { get; set; } = 1;

    /// <summary>Whether a bar below each name shows how fresh the player is.</summary>
    public bool ShowsFitness { get; set; }

    public void Advance(in MatchMoment now)
    {
        var defender = NearestDefender(now);
        // In a close-up, a name would cover what there is to see.
        bool isScene =
            now.Scene != eCutScene.None
            || now.IsBooking
            || now.State.engineState is engineStates.HALF_END_DEPART or engineStates.HALF_END_DEPART_END;
        for (int i = 0; i < men.Count; i++)
        {
            var man = men[i];
            // Mode 2 skips only IsNamed: in a close-up, or while the man himself is hidden, he
            // stays unnamed in that mode too.
            bool isNamed = Mode > 0 && !isScene && man.IsShown && (Mode == 2 || IsNamed(man, defender, now));
            (shownFor[i], hiddenFor[i]) = isNamed ? (shownFor[i] + now.Seconds, 0f) : (0f, hiddenFor[i] + now.Seconds);
            float change = now.Seconds / Fade,
                opacity = labels[i].Opacity;
            // A name that is wanted again while it fades out keeps its opacity until ShowDelay has
            // passed, because neither branch applies to it.
            if (isNamed && shownFor[i] > ShowDelay)
                opacity += change;
            // If a player no longer matters before his name has faded in, it goes at once.
            else if (!man.IsShown || !isNamed && (opacity < 1 || hiddenFor[i] > HideDelay || isScene))
                opacity -= change;
            labels[i].Opacity = Math.Clamp(opacity, 0, 1);
            labels[i].Place = man.Figure.Top;
            // A player who is not found in the state's team counts as 0, which gives no bar. The
            // bar is capped at 1, while the colour takes a percentage: .8 becomes 80.
            float fitness =
                ShowsFitness && labels[i].Opacity > 0
                    ? now.State.teams[(int)man.Player.team.homeAway].Find(man.Player.playerNum)?.freshness ?? 0
                    : 0;
            labels[i].Bar = fitness > 0 ? MathF.Min(fitness, 1) : null;
            labels[i].BarColour = Bands.Fitness(fitness * 100);
        }
    }

    /// <summary>
    /// A substitution in which this man does not come on matches no case, so it goes on to the
    /// rules below the switch.
    /// </summary>
    private static bool IsNamed(MatchMan man, MatchMan? defender, in MatchMoment now)
    {
        var state = now.State;
        var side = man.Player.team.homeAway;
        int number = man.Player.playerNum;
        switch (state.engineState)
        {
            case engineStates.GOAL:
                return now.Credited is { } scorer && scorer.team == side && scorer.playerNum == number;
            case engineStates.MATCH_FIRST_STATE or engineStates.KICKOFF_LINEUP_SHAKE or engineStates.KICKOFF_LINEUP_TO_FORMATION:
                return false;
            case engineStates.SENDING_OFF:
                return IsConcerned();
            case engineStates.SUB_START
            or engineStates.SUB_END when state.engineStateInfo?.team == side && state.engineStateInfo.playersOn?.Contains(number) == true:
                return true;
        }
        if (now.IsCard || now.IsInjury)
            return IsConcerned();
        if (
            state.prevEngineState == engineStates.GOAL
            || now.Match.ball.getPlayerAbs(now.Time) == null && state.nextEngineState == engineStates.OUT_OF_PLAY
        )
            return false;
        return side == state.nextTeamInPlay ? number == state.nextPlayerOnBall : man == defender;

        bool IsConcerned() => state.engineStateInfo?.playerNum == number && state.engineStateInfo.team == side;
    }

    /// <summary>
    /// Null if nobody qualifies, and then no defender is named. Squared distances are enough to
    /// compare, and on a tie the earlier man in the list stays.
    /// </summary>
    private MatchMan? NearestDefender(in MatchMoment now)
    {
        MatchMan? nearest = null;
        float least = float.PositiveInfinity;
        for (int i = 0; i < men.Count; i++)
        {
            var man = men[i];
            if (
                !man.IsShown
                || man.Player.team.homeAway == now.State.nextTeamInPlay
                || Vector3.DistanceSquared(man.Place, now.Ball) is var away && away >= least
            )
                continue;
            (nearest, least) = (man, away);
        }
        return nearest;
    }
}
