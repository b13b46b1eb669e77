/*
 * Reads the movements from an embedded text once, when the class is first used, and hands them out
 * by name, by animation of the engine or by celebration. Read turns the text into the dictionary
 * All, and ByAnimation then resolves the name that NameOf gives for each animation, so a lookup
 * during the match is a mere array access. A name that NameOf gives but the text lacks makes the
 * class fail to initialise, whereas one that is missing for a celebration throws when that
 * celebration is asked for.
 */
using System.Globalization;
using ME;

namespace Zor.Desktop;

/// <summary>All movements by name, read from moves.txt.</summary>
static class Moves
{
    private const string File = "moves.txt";

    /// <summary>
    /// Has to stay above ByAnimation: static fields are set in the order in which they are written,
    /// and that one looks names up in here.
    /// </summary>
    private static readonly Dictionary<string, Move> All = Read();

    /// <summary>
    /// The index is the numeric value of the animation. The table ends at RUNNING_PASS, so an
    /// animation with a higher value gets null from Of, even if NameOf has a name for it. Values
    /// without a name hold null too.
    /// </summary>
    private static readonly Move?[] ByAnimation =
    [
        .. Enumerable
            .Range(0, (int)PlayerAnimation.RUNNING_PASS + 1)
            .Select(id => NameOf((PlayerAnimation)id))
            .Select(name => name == null ? null : All[name]),
    ];

    public static IEnumerable<string> Names => All.Keys;

    /// <summary>
    /// Names are case-sensitive, and an unknown one throws a KeyNotFoundException.
    /// </summary>
    public static Move Get(string name) => All[name];

    /// <summary>The movement for an animation of the engine; null for animations that only end another one.</summary>
    public static Move? Of(PlayerAnimation animation) =>
        (int)animation is >= 0 and var id && id < ByAnimation.Length ? ByAnimation[id] : null;

    /// <summary>The movement for the way in which a scorer celebrates.</summary>
    public static Move Of(celebTypes celebration) =>
        All[
            celebration switch
            {
                celebTypes.KNEE_SLIDE => "kneeSlide",
                celebTypes.CHEST_SLIDE => "chestSlide",
                celebTypes.ARM_UP => "armUp",
                celebTypes.FIST_BOB => "fists",
                celebTypes.HANDS_OUT => "handsOut",
                celebTypes.POINT_TO_SKY => "sky",
                celebTypes.CAN_YOU_HEAR_ME => "ear",
                celebTypes.AEROPLANE => "aeroplane",
                celebTypes.HEART => "heart",
                celebTypes.HANDS_BEHIND_HEAD => "handsBehindHead",
                celebTypes.SHUSH => "shush",
                celebTypes.TELEPHONE => "telephone",
                _ => "thumb",
            }
        ];

    /// <summary>
    /// The first arm that fits wins, so PASS_LONG and SHOOT are shots even if their values lie
    /// within the range of passes below. The ranges for passes and throw-ins go by the numeric
    /// order of the engine's enum, so a value inserted there joins them without a change here. Each
    /// name has to be a heading in moves.txt.
    /// </summary>
    private static string? NameOf(PlayerAnimation animation) =>
        animation switch
        {
            PlayerAnimation.PASS_LONG or PlayerAnimation.SHOOT or PlayerAnimation.KICK_FOLLOWTHROUGH => "shot",
            >= PlayerAnimation.PASS_SHORT
            and <= PlayerAnimation.PASS_SIDEFOOT
            or PlayerAnimation.RUNNING_PASS
            or PlayerAnimation.RUNNING_PASS45
            or PlayerAnimation.CONTROL_CUSH_PASS => "pass",
            PlayerAnimation.FOOT_CONTROL
            or PlayerAnimation.FOOT_CONTROL_2
            or PlayerAnimation.CONTROL_DROP_CUSH
            or PlayerAnimation.CONTROL_OUTSIDEFOOT_LOW_90DEG
            or PlayerAnimation.CONTROL_TOETIP_90DEG
            or PlayerAnimation.CONTROL_FOOTLACES_FWD
            or PlayerAnimation.CONTROL_INSIDEFOOT_LOW_FWD
            or PlayerAnimation.CONTROL_INSIDEFOOT_LOW_90DEG
            or PlayerAnimation.CONTROL_RUNNING_OUTSIDEFOOT_LOW_90DEG => "control",
            PlayerAnimation.KNEE_CONTROL
            or PlayerAnimation.WAIST_CONTROL
            or PlayerAnimation.CONTROL_KNEE_FWD
            or PlayerAnimation.CONTROL_KNEE_90DEG
            or PlayerAnimation.CONTROL_INSIDEFOOT_MID_90DEG
            or PlayerAnimation.CONTROL_INSIDEFOOT_MID_FWD
            or PlayerAnimation.CONTROL_RUNNING_KNEE_FWD
            or PlayerAnimation.CONTROL_RUNNING_KNEE_90DEG => "knee",
            PlayerAnimation.CHEST_CONTROL
            or PlayerAnimation.CONTROL_CHEST_90DEG
            or PlayerAnimation.CONTROL_CHEST_FWD
            or PlayerAnimation.CONTROL_CHEST_BACKWARD
            or PlayerAnimation.CONTROL_RUNNING_CHEST_FWD
            or PlayerAnimation.CONTROL_RUNNING_CHEST_90DEG => "chest",
            PlayerAnimation.STANDING_HEADER
            or PlayerAnimation.CONTROL_HEAD_FWD
            or PlayerAnimation.CONTROL_HEAD_90DEG
            or PlayerAnimation.CONTROL_RUNNING_HEAD_90DEG
            or PlayerAnimation.CONTROL_RUNNING_HEAD_DOWN_FWD => "header",
            PlayerAnimation.HEADER or PlayerAnimation.SHOOT_HEADER or PlayerAnimation.JUMPING_HEADER => "jumpHeader",
            PlayerAnimation.VOLLEY or PlayerAnimation.CONTROL_HIGH_KICK => "volley",
            PlayerAnimation.OVERHEAD_KICK => "overhead",
            PlayerAnimation.SLIDE_TACKLE or PlayerAnimation.HIGH_BLOCK => "slide",
            PlayerAnimation.TACKLE => "tackle",
            PlayerAnimation.TACKLE_BARGE => "barge",
            PlayerAnimation.TACKLE_REACTION => "stumble",
            PlayerAnimation.THROW_IN or >= PlayerAnimation.THROW_IN_SHORT and <= PlayerAnimation.THROW_IN_SHORT45DEG => "throwIn",
            PlayerAnimation.CHOP or PlayerAnimation.LACROQUETA or PlayerAnimation.CROSSBODYDRAG or PlayerAnimation.TOUCH_SIDE_HEEL =>
                "chop",
            PlayerAnimation.SINGLEFEINT or PlayerAnimation.DOUBLEFEINT => "feint",
            PlayerAnimation.DIVE_PREPARE => "keeperReady",
            PlayerAnimation.DIVE_START => "dive",
            PlayerAnimation.GK_PUNCH => "punch",
            PlayerAnimation.GK_JUMP_CATCH => "catchHigh",
            PlayerAnimation.GK_CHEST_CATCH => "catch",
            PlayerAnimation.GK_SCOOP => "scoop",
            PlayerAnimation.KEEPER_KICK => "dropKick",
            PlayerAnimation.KEEPER_THROW => "keeperThrow",
            PlayerAnimation.KEEPER_ROLL => "keeperRoll",
            PlayerAnimation.PLACE_BALL => "placeBall",
            PlayerAnimation.FOULED or PlayerAnimation.FALL_OVER => "fall",
            PlayerAnimation.FOUL_FALL_ROLL => "fallRoll",
            PlayerAnimation.FOUL_FALL_KNEES => "fallKnees",
            PlayerAnimation.FOUL_FALL_KNEES_PROTEST => "fallProtest",
            PlayerAnimation.GET_UP or PlayerAnimation.GET_UP_INJURED => "getUp",
            PlayerAnimation.FOUL_DENY_ANGRY => "denyAngry",
            PlayerAnimation.FOUL_DENY => "deny",
            PlayerAnimation.GET_UPSET => "sorry",
            PlayerAnimation.WALL_JUMP => "wallJump",
            PlayerAnimation.FLOURISH => "armUp",
            PlayerAnimation.BACKRGOUND_FLOURISH => "fists",
            _ => null,
        };

    // In the file, a line with a name begins a movement, and the lines below it are its postures.
    private static Dictionary<string, Move> Read()
    {
        // The text is a resource inside the assembly, not a file on disk. If it isn't embedded
        // under exactly this name, the stream is null and loading stops here.
        using var stream = typeof(Moves).Assembly.GetManifestResourceStream(File) ?? throw new FileNotFoundException(File);
        using var reader = new StreamReader(stream);
        var moves = new Dictionary<string, Move>();
        // Empty until the first heading is read, which tells Finish that there is no movement to
        // store yet.
        string[] heading = [];
        var keys = new List<(float, Posture)>();
        while (reader.ReadLine() is { } line)
        {
            // Whatever follows a # is a remark, so a line with nothing else has no words and is
            // skipped. Words are parted by spaces, not by tabs.
            string[] words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;
            // A posture begins with its share, a number, so a letter at the start is enough to
            // tell a heading.
            if (char.IsLetter(words[0][0]))
            {
                // The movement before this heading is complete now. It must be stored before
                // heading and keys are overwritten, as Finish reads both.
                Finish();
                heading = words;
                keys.Clear();
                continue;
            }
            // Each line starts from a new posture, so joints that it doesn't name take nothing
            // over from the line above.
            var posture = new Posture();
            // After the share come pairs of joint and value, as in "0.5 knee 40 armL 90". A joint
            // without a value runs past the end of the words and throws.
            for (int i = 1; i < words.Length; i += 2)
                Put(ref posture, words[i], Number(words[i + 1]));
            // Nothing sorts the postures, and Move.At walks through them upwards and divides by
            // the distance between two shares. So shares have to rise from line to line.
            keys.Add((Number(words[0]), posture));
        }
        // No heading follows the last movement, so it is stored here.
        Finish();
        return moves;

        void Finish()
        {
            // A heading holds name, seconds and contact in this order, then the optional words
            // "loops" and "upper" in any order. Fewer than three words throw, and so does a name
            // that occurs twice. The postures are copied into an array, so clearing the list
            // afterwards doesn't touch the stored movement.
            if (heading.Length > 0)
                moves.Add(
                    heading[0],
                    new(heading[0], Number(heading[1]), Number(heading[2]), heading.Contains("loops"), heading.Contains("upper"), [.. keys])
                );
        }
    }

    // A name without a side sets both joints of a pair.
    private static void Put(ref Posture posture, string name, float value)
    {
        // The full name of a joint comes first, so "kneeL" or "lift" sets that one alone. "knee"
        // is no joint, so it goes on to set KneeL and KneeR. A misspelt name fails in Enum.Parse
        // instead of being passed over.
        if (Enum.TryParse<Joint>(name, ignoreCase: true, out var joint))
            posture[joint] = value;
        else
        {
            posture[Enum.Parse<Joint>(name + "L", ignoreCase: true)] = value;
            posture[Enum.Parse<Joint>(name + "R", ignoreCase: true)] = value;
        }
    }

    /// <summary>
    /// The invariant culture reads "0.5" alike everywhere, also where the system writes decimals
    /// with a comma.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
