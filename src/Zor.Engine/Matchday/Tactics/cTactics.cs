using System.Text;

namespace ME;

/// <summary>A side's instructions with its line-up; the squad keeps one from each moment on which they change.</summary>
public sealed class cTactics
{
    public const int SQUAD_SIZE = 18;
    public const int DUTIES = 6;

    public cInstructions? inst;

    /// <summary>By squad index the place: 0 to 10 on the pitch, 0 the goalkeeper's, 11 to 17 on the bench.</summary>
    public int[] lineUp;

    /// <summary>The id of the man who leads the user's side whenever he plays; another man does while he is away.</summary>
    public int captain;

    /// <summary>
    /// By the duties of the user's side, in the order of their list, the id of the man who has each again as soon as he plays; 0 where nobody
    /// stands in for another.
    /// </summary>
    public int[] takersAway = new int[DUTIES];

    /// <summary>Whether the assistant has picked the user's side, and the user has changed no man or role in it since.</summary>
    public bool isPicked;

    public float time;
    public bool pending;

    public cTactics() => lineUp = new int[SQUAD_SIZE];

    public cTactics(float time, cInstructions? inst, int[]? lineUp, bool pending)
    {
        this.time = time;
        this.inst = inst;
        this.lineUp = lineUp ?? new int[SQUAD_SIZE];
        this.pending = pending;
    }

    /// <summary>The empty tactics that screens start from: default instructions and no line-up.</summary>
    public static cTactics CreateClean() => new() { inst = new cInstructions() };
}
