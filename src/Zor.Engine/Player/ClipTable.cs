/*
 * Reads the engine's animation clips from JSON and answers questions about their lengths and
 * contact times, and about the times of a keeper's dives. BuiltIn loads the embedded resource on
 * first use and throws if it is missing or damaged, while Read takes bytes from a caller and
 * reports faults instead. Both build a table only after FaultsOf has found nothing, so the lookups
 * can index and multiply without checks of their own. The JSON goes through the nested File class,
 * whose property names are the keys of the format.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace ME;

/// <summary>The clips that come with the engine, or others from the same kind of file.</summary>
public sealed partial class ClipTable : IClipTable
{
    /// <summary>
    /// Relies on RunningPass being the last value of AnimationName; a name added after it would
    /// have no place in the table.
    /// </summary>
    public const int Count = (int)AnimationName.RunningPass + 1;

    private const string Resource = "clips.json";

    /// <summary>How long a man who is brought down stays on the ground, in seconds.</summary>
    private const float DownTime = 5f;

    /// <summary>
    /// Lazy runs ReadBuiltIn once, even with several threads, and keeps an exception too, so after
    /// a failed load each later use of BuiltIn throws the same one.
    /// </summary>
    private static readonly Lazy<ClipTable> builtIn = new(ReadBuiltIn);

    /// <summary>
    /// Indexed by the value of AnimationName; FaultOf has checked that clip i carries name i.
    /// </summary>
    private readonly ClipData[] clips;
    private readonly KeeperDiveLength dive;
    private readonly KeeperDiveLength getUp;
    private readonly float keeperKick;

    private ClipTable(File file)
    {
        clips = file.clips;
        dive = new(file.keeperDive);
        getUp = new(file.keeperGetUp);
        keeperKick = file.keeperKick;
    }

    public static ClipTable BuiltIn => builtIn.Value;

    /// <summary>Reads a table; a damaged one gives nothing but a line for each of its faults.</summary>
    public static ClipTable? Read(ReadOnlySpan<byte> json, ICollection<string> faults)
    {
        File? file;
        try
        {
            file = JsonSerializer.Deserialize(json, Json.Default.File);
        }
        catch (JsonException e)
        {
            faults.Add($"The clip table cannot be read: {e.Message}");
            return null;
        }
        // The caller's collection may already hold faults, so only growth during this call counts
        // as failure.
        int before = faults.Count;
        // The JSON text "null" gives no object. An empty File takes its place and fails on its
        // clip count, so file is not null when the table is built.
        foreach (string fault in FaultsOf(file ?? new File()))
            faults.Add(fault);
        return faults.Count == before ? new ClipTable(file!) : null;
    }

    public ClipData? GetClipDataReference(PlayerAnimation animationID)
    {
        var name = PlayerAnimationData.GetNameFromAnimationType(animationID);
        // An animation without a named clip gives null, which the length and contact methods turn
        // into 0.
        return name == AnimationName.Unknown ? null : clips[(int)name];
    }

    /// <summary>
    /// For these two animations the time on the ground replaces the clip's own length.
    /// </summary>
    public float GetAnimationLength(PlayerAnimation animationID) =>
        animationID is PlayerAnimation.FOULED or PlayerAnimation.FALL_OVER ? DownTime : GetClipDataReference(animationID)?.Duration ?? 0f;

    public float GetAnimationDelay(PlayerAnimation animationID)
    {
        // The keeper's kick has a delay of its own in the file, whatever its clip says about
        // contact.
        if (animationID == PlayerAnimation.KEEPER_KICK)
            return keeperKick;
        // contactTime is a share of the clip, not seconds: a clip of 1.2 s with contactTime 0.25
        // gives a delay of 0.3 s. Without a ball action or a contact there is nothing to wait for.
        return PlayerAnimationData.IsBallAction(animationID) && GetClipDataReference(animationID) is { makesContact: true } clip
            ? clip.Duration * clip.contactTime
            : 0f;
    }

    /// <summary>
    /// Unlike GetAnimationDelay, this asks neither for a ball action nor for makesContact.
    /// </summary>
    public float GetClipContactPointTime(PlayerAnimation animationID) =>
        GetClipDataReference(animationID) is { } clip ? clip.Duration * clip.contactTime : 0f;

    public float GetDiveTime(float x, float y) => dive.GetDiveTime(x, y);

    public float GetGetUpTime(float x, float y) => getUp.GetDiveTime(x, y);

    private static ClipTable ReadBuiltIn()
    {
        using var stream =
            typeof(ClipTable).Assembly.GetManifestResourceStream(Resource)
            ?? throw new InvalidOperationException($"{Resource} is not built into the engine.");
        byte[] json = new byte[stream.Length];
        // A single Read may return fewer bytes than asked for; ReadExactly fills the array or
        // throws.
        stream.ReadExactly(json);
        var faults = new List<string>();
        return Read(json, faults) ?? throw new InvalidDataException(string.Join('\n', faults));
    }

    private static IEnumerable<string> FaultsOf(File file)
    {
        ClipData[] clips = file.clips ?? [];
        if (clips.Length != Count)
            yield return $"The clip table has {clips.Length} clips instead of {Count}.";
        // The smaller of the two counts keeps the loop within both the array and the known names,
        // so a table of the wrong length still has its clips checked.
        for (int i = 0; i < Math.Min(clips.Length, Count); i++)
        {
            if (FaultOf(clips[i], (AnimationName)i) is { } fault)
                yield return $"Clip {i} of the clip table {fault}.";
        }
        if (!KeeperDiveLength.IsTable(file.keeperDive))
            yield return "The clip table's dives are not three reaches at three heights.";
        if (!KeeperDiveLength.IsTable(file.keeperGetUp))
            yield return "The clip table's times to get up are not three reaches at three heights.";
        // The negated comparison also catches NaN, for which >= is false; infinity passes it and
        // needs the second test.
        if (!(file.keeperKick >= 0f) || !float.IsFinite(file.keeperKick))
            yield return "The clip table's keeperKick is not a time.";
    }

    private static string? FaultOf(ClipData? clip, AnimationName expected)
    {
        // A null clip also ends here, because its missing name differs from the expected one; the
        // checks below can then use clip freely.
        if (clip?.animName != expected)
            return $"should be {expected}";
        if (!(clip.Duration > 0f) || !float.IsFinite(clip.Duration))
            return $"({expected}) has no length";
        if (!(clip.contactTime is >= 0f and <= 1f))
            return $"({expected}) makes contact outside the clip";
        if (clip.contactPos is not { Length: 3 } || clip.contactRot is not { Length: 3 })
            return $"({expected}) has a contact that is not a point";
        // Position and rotation need at least one key of four numbers, the blend curve at least
        // two keys of two.
        if (!IsCurve(clip.position, 1, 4) || !IsCurve(clip.rotation, 1, 4) || !IsCurve(clip.blendCurve, 2, 2))
            return $"({expected}) has a curve that does not run forwards";
        return null;
    }

    private static bool IsCurve(float[][]? keys, int least, int width)
    {
        if (keys is null || keys.Length < least)
            return false;
        for (int i = 0; i < keys.Length; i++)
        {
            // The first number of each key must rise strictly: keys starting 0, 0.5, 0.5 fail at
            // the third. A null key fails on its length before All can touch it.
            if (keys[i]?.Length != width || !keys[i].All(float.IsFinite) || (i > 0 && keys[i][0] <= keys[i - 1][0]))
                return false;
        }
        return true;
    }

    internal sealed class File
    {
        public ClipData[] clips { get; set; } = [];

        public KeeperDiveLength.Entry[] keeperDive { get; set; } = [];

        public KeeperDiveLength.Entry[] keeperGetUp { get; set; } = [];

        public float keeperKick { get; set; }
    }

    [JsonSourceGenerationOptions(UseStringEnumConverter = true)]
    [JsonSerializable(typeof(File))]
    private sealed partial class Json : JsonSerializerContext;
}
