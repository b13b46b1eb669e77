/*
 * Builds the decision parts of one footballer and keeps them in readonly fields, so the same
 * instances serve him for as long as this object lives. The constructor hands each part the same
 * player, and some parts also get another part to work with, which makes the order of construction
 * matter.
 */
namespace ME;

/// <summary>
/// A footballer's decisions, with one class for each subject. Other classes ask for them through the methods of <see cref="cPlayer"/>.
/// </summary>
public sealed class PlayerMind
{
    public readonly BallChoice Ball;
    public readonly FirstTouch Touch;
    public readonly HeaderChoice Header;
    public readonly ShotChoice Shot;
    public readonly ShotAim Aim;
    public readonly PassChoice Pass;
    public readonly BackPassChoice BackPass;
    public readonly CrossChoice Cross;
    public readonly LongBallChoice LongBall;
    public readonly ClearanceChoice Clearance;
    public readonly DribbleChoice Dribble;
    public readonly DribbleSearch DribbleSearch;
    public readonly PlainDribble PlainDribble;
    public readonly ThrowChoice Throw;
    public readonly KeeperChoice Keeper;
    public readonly KickPlanner Kicks;
    public readonly OffBallChoice OffBall;

    public PlayerMind(cPlayer man)
    {
        // Comes before Pass, BackPass, Cross and Clearance, which share this one planner; assigned
        // after them, they would be handed an unset field.
        Kicks = new(man);
        Ball = new(man);
        Touch = new(man);
        Header = new(man);
        Shot = new(man);
        Aim = new(man);
        Pass = new(man, Kicks);
        BackPass = new(man, Kicks);
        Cross = new(man, Kicks);
        LongBall = new(man);
        Clearance = new(man, Kicks);
        Dribble = new(man);
        DribbleSearch = new(man);
        PlainDribble = new(man);
        Throw = new(man);
        // Takes the Ball assigned above, so Ball must stay ahead of it.
        Keeper = new(man, Ball);
        OffBall = new(man);
    }
}
