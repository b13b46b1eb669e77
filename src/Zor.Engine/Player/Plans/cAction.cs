namespace ME;

/// <summary>One step of a plan: what a player does with the ball, and with which part of his body.</summary>
public abstract class cAction(cAction.Type type)
{
    public enum Type
    {
        NONE = 0,
        PASS = 1,
        LONG_BALL = 2,
        SPACE_BALL = 3,
        TURN = 4,
        SHOOT = 5,
        CONTROL = 6,
        DEFLECTION = 7,
        PUNCH_BALL = 8,
        CATCH_BALL = 9,
        TACKLE = 10,
        HOLD_BALL = 11,
        STANDOFF = 12,
        DRIBBLE = 13,
        POSITION_BALL = 14,
    }

    public readonly Type type = type;
    public Foot foot;
    public PlayerAnimation animID;
    public controlHeight height;
    public float ballPosY;

    public cAction Copy() => (cAction)MemberwiseClone();

    /// <summary>Gets the player ready for the action, which follows after an interval.</summary>
    public virtual void startAction(cPlayer player, float interval) { }
}
