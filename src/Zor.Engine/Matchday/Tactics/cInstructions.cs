using Zor.Core;

namespace ME;

/// <summary>How a side is told to play: formation, team options, roles and set-piece takers.</summary>
public sealed class cInstructions
{
    public const int SLOTS = 11;

    public byte formationid;
    public readonly TacticsOption attackingstyle = new(1);
    public bool counterattack;
    public bool menbehindball;
    public readonly TacticsOption width = new(2);
    public readonly TacticsOption mentality = new(3);
    public readonly TacticsOption passingstyleid = new(2);
    public bool playoffside;
    public readonly TacticsOption pressingid = new(2);
    public readonly TacticsOption tacklingstyle = new(3);
    public readonly TacticsOption tempoid = new(2);
    public readonly TacticsOption workrateid = new(2);
    public readonly TacticsOption formationFluidityid = new(2);
    public bool sweeperKeeper;
    public readonly TacticsOption timewasting = new(2);
    public bool tightmarking;
    public bool useplaymaker;
    public bool usetargetman;
    public int[] plyrinst = new int[SLOTS];
    public TacticsRole?[] playerRoles = NewRoles();
    public readonly TacticsOption attforwards = new(1);
    public readonly TacticsOption attmidfielders = new(1);
    public readonly TacticsOption attwingers = new(1);
    public readonly TacticsOption attbuildupplay = new(2);
    public readonly TacticsOption backline = new(2);
    public readonly TacticsOption creativity = new(2);

    /// <summary>The captain and the takers are places of the formation, 0 to 10.</summary>
    public readonly TacticsOption captain = new(7);
    public readonly TacticsOption penaltytaker = new(7);
    public readonly TacticsOption deadballtakerleft = new(7);
    public readonly TacticsOption deadballtakerright = new(7);
    public readonly TacticsOption cornertakerleft = new(7);
    public readonly TacticsOption cornertakerright = new(7);

    public int captainid;
    public int penaltytakerid;
    public int deadballtakerleftid;
    public int deadballtakerrightid;
    public int cornertakerleftid;
    public int cornertakerrightid;

    private readonly TacticsOption[] options;

    public cInstructions() =>
        options = [
            attackingstyle,
            width,
            mentality,
            passingstyleid,
            pressingid,
            tacklingstyle,
            tempoid,
            workrateid,
            attforwards,
            attmidfielders,
            attwingers,
            backline,
            creativity,
            captain,
            penaltytaker,
            deadballtakerleft,
            deadballtakerright,
            cornertakerleft,
            cornertakerright,
            formationFluidityid,
            attbuildupplay,
            timewasting,
        ];

    /// <summary>Whether wide players cross before the defence is in place.</summary>
    public bool CrossesEarly => attwingers.value == WingersEarlyCrosses;

    /// <summary>Whether the side is told to attack down one wing or both.</summary>
    public bool AttacksWings => attackingstyle.value is AttackingStyleBothFlanks or AttackingStyleLeftFlank or AttackingStyleRightFlank;

    /// <summary>Whether goalkeeper and defenders pass it short until a team-mate is free.</summary>
    public bool PlaysOutSlowly => attbuildupplay.value == BuildUpPlaySlow;

    /// <summary>
    /// Whether the side is told to play direct or long, and has men up front to play to: the ball goes forward as soon as it can.
    /// </summary>
    public bool LooksUpfield => mentality.value != MentalityVeryDef && passingstyleid.value is PassingStyleDirect or PassingStyleLongBall;

    /// <summary>
    /// Whether everybody defends and the side looks forward: then a long ball from near its own goal is to cross the halfway line.
    /// </summary>
    public bool ClearsOwnHalf => mentality.value == MentalityVeryDef && passingstyleid.value is PassingStyleDirect or PassingStyleLongBall;

    /// <summary>The option of an instruction kind.</summary>
    public TacticsOption this[TacticsInstType type] =>
        type switch
        {
            TacticsInstType.WIDTH => width,
            TacticsInstType.MENTALITY => mentality,
            TacticsInstType.TEMPO => tempoid,
            TacticsInstType.CREATIVITY => creativity,
            TacticsInstType.PASSING => passingstyleid,
            TacticsInstType.ATT_STYLE => attackingstyle,
            TacticsInstType.FORWARDS => attforwards,
            TacticsInstType.WINGERS => attwingers,
            TacticsInstType.MIDFIELDERS => attmidfielders,
            TacticsInstType.PRESSING => pressingid,
            TacticsInstType.TACKLING => tacklingstyle,
            TacticsInstType.BACKLINE => backline,
            TacticsInstType.CAPTAIN => captain,
            TacticsInstType.PEN_TAKER => penaltytaker,
            TacticsInstType.L_FREEKICK => deadballtakerleft,
            TacticsInstType.R_FREEKICK => deadballtakerright,
            TacticsInstType.L_CORNER => cornertakerleft,
            TacticsInstType.R_CORNER => cornertakerright,
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };

    /// <summary>
    /// Copies the values of <paramref name="inst"/>; values that were only changed for a while there become plain ones here.
    /// </summary>
    public void copy(cInstructions inst)
    {
        formationid = inst.formationid;
        for (int i = 0; i < options.Length; i++)
            options[i].value = inst.options[i].value;
        counterattack = inst.counterattack;
        menbehindball = inst.menbehindball;
        playoffside = inst.playoffside;
        sweeperKeeper = inst.sweeperKeeper;
        tightmarking = inst.tightmarking;
        useplaymaker = inst.useplaymaker;
        usetargetman = inst.usetargetman;
        captainid = inst.captainid;
        penaltytakerid = inst.penaltytakerid;
        deadballtakerleftid = inst.deadballtakerleftid;
        deadballtakerrightid = inst.deadballtakerrightid;
        cornertakerleftid = inst.cornertakerleftid;
        cornertakerrightid = inst.cornertakerrightid;
        plyrinst = inst.plyrinst;
        playerRoles = new TacticsRole?[SLOTS];
        for (int i = 0; i < SLOTS; i++)
        {
            if (i < inst.playerRoles.Length && inst.playerRoles[i] is { } role)
                playerRoles[i] = new TacticsRole(role.value);
            else
                Debug.LogError($"Player roles was null in inst {i}");
        }
    }

    public bool equal(cInstructions inst) => formationid == inst.formationid && equalWithoutFormationCheck(inst);

    public bool equalWithoutFormationCheck(cInstructions inst) =>
        OptionsEqual(inst) && ReferenceEquals(plyrinst, inst.plyrinst) && PlayerRolesEqual(inst);

    /// <summary>Whether every option and switch agrees, without the formation and the single players.</summary>
    public bool OptionsEqual(cInstructions inst)
    {
        for (int i = 0; i < options.Length; i++)
        {
            if (options[i].value != inst.options[i].value)
                return false;
        }
        return counterattack == inst.counterattack
            && menbehindball == inst.menbehindball
            && playoffside == inst.playoffside
            && tightmarking == inst.tightmarking
            && useplaymaker == inst.useplaymaker
            && usetargetman == inst.usetargetman
            && sweeperKeeper == inst.sweeperKeeper;
    }

    public bool PlayerRolesEqual(cInstructions inst)
    {
        for (int i = 0; i < playerRoles.Length; i++)
        {
            int? other = i < inst.playerRoles.Length ? inst.playerRoles[i]?.value : null;
            if (playerRoles[i]?.value != other)
                return false;
        }
        return true;
    }

    /// <summary>
    /// Writes the ids of captain and takers beside their places. A match goes by the places, but the ids must never name another player.
    /// </summary>
    /// <param name="lineUp">By place the player's id.</param>
    public void NameTakers(int[] lineUp)
    {
        captainid = lineUp[captain.value];
        penaltytakerid = lineUp[penaltytaker.value];
        deadballtakerleftid = lineUp[deadballtakerleft.value];
        deadballtakerrightid = lineUp[deadballtakerright.value];
        cornertakerleftid = lineUp[cornertakerleft.value];
        cornertakerrightid = lineUp[cornertakerright.value];
    }

    private static TacticsRole?[] NewRoles()
    {
        var roles = new TacticsRole?[SLOTS];
        for (int i = 0; i < SLOTS; i++)
            roles[i] = new TacticsRole(0);
        return roles;
    }
}
