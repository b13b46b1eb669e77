using ME;

namespace Zor.World;

/// <remarks>The match clock and the names of the players, as they are shown.</remarks>
public sealed partial class SeController
{
    /// <summary>The last of the match's periods.</summary>
    private const int Shootout = 4;

    /// <summary>Seconds after a penalty kick of the shoot-out until its result is shown.</summary>
    private const float KickSeen = 1.5f;

    /// <summary>The kicks of the shoot-out whose results were shown; null when there is no shoot-out.</summary>
    public IReadOnlyList<cTimeAndShot>? ShootoutKicks => match.Shown.infoThen?.timeAndShot?.FindAll(kick => kick.time + KickSeen <= time);

    /// <summary>All kicks of the shoot-out, for pages that look back at the match; empty when there was none.</summary>
    public IReadOnlyList<cTimeAndShot> ShootoutStory { get; private set; } = [];

    /// <summary>
    /// The match clock in seconds; it stands in breaks, in the shoot-out and when the match is over. In a break it shows whole seconds, so
    /// that a whistle at 45:00 belongs to the 45th minute.
    /// </summary>
    public float Clock =>
        match.Shown.currentPeriod == Shootout
            ? Stopped(match.periods[Shootout][periodVar.SIM_START])
            : match.Shown.engineState switch
            {
                >= engineStates.FIRST_HALF_END and <= engineStates.ET_SECOND_HALF_END => Whistle(match.Shown.currentPeriod),
                // The engine already counts this as the next half, but for the user the break has just begun.
                engineStates.HALF_END_DEPART or engineStates.HALF_END_DEPART_END => Whistle(match.Shown.currentPeriod - 1),
                _ => match.simTimeToMatchTime(MathF.Min(time, endTime)),
            };

    private float Whistle(int period) => Stopped(match.periods[period][periodVar.END_MARK]);

    private float Stopped(float moment) => MathF.Floor(match.simTimeToMatchTime(moment));

    /// <summary>The minute of something that was shown just now. Lists and reports give the same one, but end with the 90th.</summary>
    /// <param name="moment">Seconds since the teams came out.</param>
    public int MinuteOf(float moment) =>
        Math.Max(1, MatchResultWriter.Minute(MathF.Floor(MathF.Min(Clock, match.simTimeToMatchTime(MathF.Floor(moment))))));

    public string ClockText => string.Create(CultureInfo.InvariantCulture, $"{(int)Clock / 60}:{(int)Clock % 60:00}");

    public bool WasWonInExtraTime => HasFinishedMatch && match.Shown.currentPeriod is > 1 and < Shootout;

    /// <summary>The text key of the part of the match that is on.</summary>
    public TextKey PeriodKey =>
        HasFinishedMatch
            ? "full-time"
            : Break switch
            {
                MatchBreak.HalfTime or MatchBreak.ExtraHalfTime => "half-time",
                MatchBreak.ExtraTime => "extra-time",
                _ => match.Shown.engineState >= engineStates.SHOOTOUT_PREPARE
                    ? "penalties"
                    : (match.Shown.currentPeriod, match.Shown.engineState == engineStates.HALF_END_DEPART) switch
                    {
                        (0, _) => "first-half",
                        // While the players walk to the dressing rooms, the next half has not begun.
                        (1, true) => "half-time",
                        (1, false) => "second-half",
                        _ => "extra-time",
                    },
            };

    public string NameOf(TeamID side, int number) => PlayerOf(side, number)?.CalledName ?? "";

    /// <summary>The player's id in the career.</summary>
    public int IdOf(TeamID side, int number) => PlayerOf(side, number)?.id ?? 0;

    private SePlayerInfo? PlayerOf(TeamID side, int number) =>
        MatchdayData.matchFixture.SeFixture.Side(side).players.ElementAtOrDefault(number);
}
