using System.Globalization;
using static Zor.Desktop.Throat;

namespace Zor.Desktop;

/// <content>What the stand behind a goal sings. Each club has its song, and its people clap along in a rhythm of their own.</content>
public sealed partial class StadiumSounds
{
    /// <summary>The tunes, in half tones above the keynote. A note lasts one beat, and one more for each dash after it.</summary>
    private static readonly string[] Tunes =
    [
        "0 0 4 7- 5 4 2 4- 0 0 4 7 9- 7--",
        "7 7 4- 7 7 4- 9 7 5 4 2---",
        "0- 7- 5 4 2- 4- 5- 4 2 0---",
        "4 5 7-- 4 5 7-- 9 7 5 4 5---",
        "0 -5 0 4- 4 2 0 2- 5 4 2 0---",
        "7- 4 0- 4 7- 9 7- 5- 4- 2---",
    ];

    /// <summary>The beats of two bars on which people clap.</summary>
    private static readonly double[][] Rhythms =
    [
        [0, 1, 2, 2.5, 3, 4, 4.5, 5, 5.5, 6.5, 7],
        [0, 1, 2, 2.5, 3, 4, 5, 6, 6.5, 7],
        [0, 1.5, 3, 4, 4.5, 5, 6, 7],
        [0, .5, 1, 2, 3, 4, 4.5, 5, 6, 7],
    ];

    /// <summary>The song of a club. It is calculated anew each time: hardly anybody plays twice at one ground in an evening.</summary>
    public Sound SongOf(int club)
    {
        var choice = new Picks(club);
        var song = Read(Tunes[choice.Below(Tunes.Length)]);
        double beat = .36 + .03 * choice.Below(5),
            keynote = 131 * Math.Pow(2, choice.Below(6) / 12.0),
            beats = song.Sum(note => note.Beats),
            clapping = (beats + 1) * beat;
        float side = choice.Below(2) == 0 ? -.6f : .6f;
        double[] rhythm = Rhythms[choice.Below(Rhythms.Length)];
        var crowd = new Crowd(clapping + 16 * beat + 1, loops: false, 23);
        // Only a group in one stand sings.
        var singers = Utterances(
            Math.Max(9, People(36)),
            500,
            (throat, chance) =>
            {
                double own = keynote * Math.Pow(2, chance.Next() > .3f ? 1 : 0) * (1 + .012 * chance.Next());
                return throat.Utter(beats * beat, part => own * Math.Pow(2, Note(part).Step / 12.0), part => Note(part).Level, Oh, Ah);
            }
        );
        foreach (float[] singer in singers)
            crowd.Join(singer, crowd.Draw(0, .13), Seat(), 1);
        var hands = Hands(24);
        for (int bar = 0; bar < 2; bar++)
            foreach (double place in rhythm)
                for (int person = 0; person < Math.Max(12, People(60)); person++)
                    crowd.Join(hands[person % hands.Length], clapping + (bar * 8 + place) * beat + crowd.Draw(0, .05), Seat(), .6f);
        return crowd.Cut(.04f);

        float Seat() => side + (float)crowd.Draw(-.3, .3);

        (int Step, float Level) Note(float part)
        {
            double rest = part * beats;
            foreach (var (step, length) in song)
            {
                if (rest < length)
                    return (step, rest > length - .12 ? .25f : 1);
                rest -= length;
            }
            return (0, 0);
        }
    }

    private static (int Step, double Beats)[] Read(string tune) =>
        [
            .. tune.Split(' ')
                .Select(note => (int.Parse(note.TrimEnd('-'), CultureInfo.InvariantCulture), 1.0 + note.Length - note.TrimEnd('-').Length)),
        ];
}
