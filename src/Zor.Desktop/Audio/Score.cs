using System.Globalization;

namespace Zor.Desktop;

/// <summary>A piece as it is written down in content/audio: tempo, drum patterns, and sections of bars with a chord and a melody.</summary>
sealed class Score
{
    public readonly record struct Note(double Beat, double Beats, int Pitch);

    /// <param name="Chord">Pitches above the bass, from the lowest.</param>
    public sealed record Bar(Section Section, int Bass, int[] Chord, Note[] Melody);

    /// <param name="Players">Who plays: keys, pad, bass, drums, hats; vibes or flute take the melody.</param>
    public sealed record Section(string Name, HashSet<string> Players);

    public const int BeatsPerBar = 4;

    private const string Steps = "C D EF G A B";

    // csharpier-ignore
    private static readonly Dictionary<string, int[]> Chords = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["maj7"] = [4, 7, 11], ["maj9"] = [4, 7, 11, 14], ["m7"] = [3, 7, 10], ["m9"] = [3, 7, 10, 14],
        ["7"] = [4, 7, 10], ["9"] = [4, 10, 14], ["13"] = [4, 10, 14, 21], ["7sus"] = [5, 7, 10], ["9sus"] = [5, 10, 14], ["6"] = [4, 7, 9], ["m6"] = [3, 7, 9],
    };

    // The chords stay in the middle of the keyboard, whatever their root, so that they move little from one to the next.
    private const int LowestChordNote = 54;

    public Score(IEnumerable<string[]> lines)
    {
        var sections = new Dictionary<string, List<Bar>>();
        Section? section = null;
        string[] order = [];
        foreach (var words in lines)
        {
            switch (words[0])
            {
                case "tempo":
                    Tempo = double.Parse(words[1], CultureInfo.InvariantCulture);
                    break;
                case "swing":
                    Swing = double.Parse(words[1], CultureInfo.InvariantCulture);
                    break;
                case "kick" or "snare" or "hat":
                    Drums[words[0]] = words[1];
                    break;
                case "order":
                    order = words[1..];
                    break;
                case "section":
                    section = new Section(words[1], [.. words[2..]]);
                    sections.Add(section.Name, []);
                    break;
                default:
                    sections[section!.Name].Add(ReadBar(section, words));
                    break;
            }
        }
        Bars = [.. order.SelectMany(name => sections[name])];
    }

    /// <summary>Beats a minute.</summary>
    public double Tempo { get; }

    /// <summary>How late every second sixteenth note comes, as a part of its length.</summary>
    public double Swing { get; }

    /// <summary>A letter for each sixteenth of a bar: X loud, x soft, o open, a dot for none.</summary>
    public Dictionary<string, string> Drums { get; } = [];

    public IReadOnlyList<Bar> Bars { get; }

    public double Seconds => Bars.Count * BeatsPerBar * 60 / Tempo;

    private static Bar ReadBar(Section section, string[] words)
    {
        string[] chord = words[0].Split('/');
        int root = ReadStep(chord[0], out int length);
        int bass = chord.Length > 1 ? ReadStep(chord[1], out _) : root;
        var pitches = Chords[chord[0][length..]].Select(interval => Above(LowestChordNote, root + interval)).Distinct().Order().ToArray();
        var melody = new List<Note>();
        double beat = 0;
        foreach (string word in words[1..])
        {
            string[] parts = word.Split(':');
            double beats = double.Parse(parts[1], CultureInfo.InvariantCulture);
            if (parts[0] != "-")
                melody.Add(new Note(beat, beats, ReadStep(parts[0], out int name) + 12 * (parts[0][name] - '0' + 1)));
            beat += beats;
        }
        return beat is 0 or BeatsPerBar
            ? new Bar(section, Above(33, bass), pitches, [.. melody])
            : throw new FormatException($"a bar of {beat} beats: {string.Join(' ', words)}");
    }

    private static int ReadStep(string text, out int length)
    {
        int step = Steps.IndexOf(text[0]);
        length = text.Length > 1 && text[1] is 'b' or '#' ? 2 : 1;
        return length == 1 ? step
            : text[1] == 'b' ? step - 1
            : step + 1;
    }

    private static int Above(int lowest, int pitch) => lowest + ((pitch - lowest) % 12 + 12) % 12;
}
