namespace Zor.Desktop;

/// <summary>
/// The anthems of two countries, played by a brass band while the teams stand in line: the guests' first. Each country has its own tune,
/// worked out from the letters of its code.
/// </summary>
static class Anthem
{
    private const double Bar = 1.55,
        Seconds = 8.8,
        Lowest = 196;

    private const int Bars = 4;

    /// <summary>The chords of four bars, in half tones above the keynote. Each row returns to the keynote at its end.</summary>
    private static readonly int[][] Ways =
    [
        [0, 5, 7, 0],
        [0, 9, 7, 0],
        [0, 4, 5, 0],
        [0, 7, 5, 0],
        [0, 5, 2, 0],
    ];

    /// <summary>The melody of a bar, in half tones above its chord.</summary>
    private static readonly int[][] Tunes =
    [
        [0, 4, 7],
        [7, 4, 7],
        [4, 7, 12],
        [12, 7, 4],
        [0, 7, 12],
    ];

    /// <summary>When the notes of a tune begin, as parts of the bar.</summary>
    private static readonly double[] Steps = [0, .5, .75];

    public static Sound Of(string host, string guest)
    {
        var tape = new Tape(2 * Seconds);
        Play(tape, 0, guest);
        Play(tape, Seconds, host);
        return tape.Cut(.8f);
    }

    private static void Play(Tape tape, double start, string country)
    {
        var random = new Picks(country.Aggregate(7L, (sum, letter) => sum * 31 + letter));
        double keynote = Above(Lowest, random.Below(7));
        int[] way = Ways[random.Below(Ways.Length)];
        for (int bar = 0; bar < Bars; bar++)
        {
            double at = start + bar * Bar,
                root = Above(keynote, way[bar]);
            bool isLast = bar == Bars - 1;
            Blow(at, root / 2, isLast ? .8 : .6, .5);
            foreach (int step in (ReadOnlySpan<int>)[0, 4, 7])
                Blow(at, Above(root, step), isLast ? .9 : .6, .22);
            if (isLast)
                Blow(at, Above(root, 12), .9, .6);
            else
                foreach (var (place, step) in Tunes[random.Below(Tunes.Length)].Index())
                    Blow(at + Steps[place] * Bar, Above(root, step), .4, .55);
        }

        void Blow(double at, double pitch, double decay, double level) => tape.Tone(at, pitch, pitch, decay, level, .55, .04);
    }

    private static double Above(double pitch, int halfTones) => pitch * Math.Pow(2, halfTones / 12.0);
}
