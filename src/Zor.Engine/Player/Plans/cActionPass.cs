namespace ME;

/// <summary>A pass to a team-mate.</summary>
public sealed class cActionPass : cAction
{
    public cPlayer? receiver;

    /// <summary>Where the ball is to go; without it, to where the receiver can take it.</summary>
    public v3d? passPos;

    /// <summary>The speeds that this kind of pass allows; without them it is struck hard.</summary>
    public cRange? passType;
    public bool alongGround;
    public bool backpass;
    public bool freeKick;

    public cActionPass(
        cPlayer? receiver,
        v3d? passPos,
        cRange? passType,
        Foot foot,
        bool alongGround,
        PlayerAnimation animID,
        bool backpass,
        bool freeKick
    )
        : base(Type.PASS)
    {
        this.receiver = receiver;
        this.passPos = passPos;
        this.passType = passType;
        this.foot = foot;
        this.alongGround = alongGround;
        this.animID = animID;
        this.backpass = backpass;
        this.freeKick = freeKick;
    }
}
