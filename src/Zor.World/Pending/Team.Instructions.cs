/*
 * Supplies the instructions of a side. Six style values are stored and can be set only inside
 * Team; the others are computed properties with one fixed answer for every club.
 */
namespace Zor.World;

/// <remarks>Every club plays in its own style, but otherwise as everybody does, and one man takes all set pieces.</remarks>
public sealed partial class Team
{
    /// <summary>
    /// Captain, penalties, dead balls and corners all read this value, so changing it moves them
    /// together.
    /// </summary>
    private const byte Playmaker = 7;

    public byte tacklingstyle { get; private set; } = 3;
    public byte mentality { get; private set; } = 3;
    public byte passingstyleid { get; private set; } = 2;
    public byte attackingstyle { get; private set; } = 1;
    public byte tempoid { get; private set; } = 2;
    public byte pressingid { get; private set; } = 2;
    /// <summary>
    /// From here on nothing is stored per team. A value that should differ between clubs needs a
    /// private setter, like the styles above.
    /// </summary>
    public bool counterattack => false;
    public bool menbehindball => false;
    public bool tightmarking => false;
    public bool playoffside => false;
    public bool useplaymaker => false;
    public bool usetargetman => false;
    public byte captain => Playmaker;
    public byte penaltytaker => Playmaker;
    public byte deadballtakerleft => Playmaker;
    public byte deadballtakerright => Playmaker;
    public byte cornertakerleft => Playmaker;
    public byte cornertakerright => Playmaker;
    public byte width => 2;
    public byte creativity => 2;
    public byte backline => 2;
    public byte attforwards => 1;
    public byte attmidfielders => 1;
    public byte attwingers => 1;
    public byte attbuildUpPlay => 2;
    public byte workrate => 2;
    public byte timeWasting => 2;
    public bool sweeperKeeper => false;
    public byte formationFluidity => 2;
}
