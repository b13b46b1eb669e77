using Avalonia.Controls;
using ME;

namespace Zor.Desktop;

/// <summary>For developers: plays on without showing the match, until the next moment of a kind.</summary>
public sealed class NextMoments : WrapPanel
{
    /// <summary>Seconds of the match in one step; shorter than any state that is looked for.</summary>
    private const double Step = .1;

    private static readonly (string Name, Func<cState, bool> IsIt)[] kinds =
    [
        ("shot", state => state.action == actions.SHOOT),
        ("goal", state => state.engineState == engineStates.GOAL),
        ("offside", state => state.action == actions.OFFSIDE),
        ("corner", state => state.engineState == engineStates.CORNER_PREPARE),
        ("free kick", state => state.engineState == engineStates.FREE_KICK_PREPARE),
        ("penalty", state => state.engineState == engineStates.PENALTY_PREPARE),
        ("card", state => state.engineState is engineStates.YELLOW_CARD or engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD),
        ("injury", state => state.engineState == engineStates.INJURY_ASSESS),
    ];

    public NextMoments(SeController match)
    {
        (ItemSpacing, LineSpacing) = (6, 6);
        Children.Add(Pose.Text("On to the next", "small", "t2"));
        foreach (var (name, isIt) in kinds)
            Children.Add(Pose.Button(name, () => RunTo(match, isIt), "compact"));
    }

    /// <summary>Plays on until the condition holds, or at most to the end of the match.</summary>
    private static void RunTo(SeController match, Func<cState, bool> isIt)
    {
        int from = match.match.Shown.stateCount;
        // At a high speed, the cameras don't follow the ball, and the moment would not be in the picture.
        match.SetSpeed(0);
        match.UnPauseGame();
        do
        {
            match.EndBreak();
            match.Update(Step);
        } while (!match.HasFinishedMatch && (match.match.Shown.stateCount == from || !isIt(match.match.Shown)));
        match.PauseGame();
    }
}
