using System.Globalization;
using ME;

namespace Zor.Tools;

/// <summary>Writes a line for every state of a match to a file.</summary>
public sealed class MatchTrace(string path) : IDisposable
{
    private readonly StreamWriter file = new(path);
    private int count;

    public void Write(cMatch match)
    {
        int clock = (int)match.simTimeToMatchTime(match.time);
        v3d ball = match.ball.getPosition(0f);
        file.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{++count, 5} {match.time, 9:0.00} {clock / 60, 3}:{clock % 60:00} {match.engineState, 3} {engineStates.GetConstantName(match.engineState), -27} {match.teamInPlay, -4} {match.playerOnBall, 2} {match.nextStateTime - match.time, 6:0.00} s  ball {ball.vx, 6:0.0} {ball.vy, 6:0.0} {ball.vz, 4:0.0}  {match.action}"
            )
        );
    }

    public void Dispose() => file.Dispose();
}
