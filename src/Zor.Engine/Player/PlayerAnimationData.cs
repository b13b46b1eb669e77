namespace ME;

/// <summary>Which clip shows what a player does.</summary>
public static class PlayerAnimationData
{
    /// <summary>The name of the clip that shows an animation, or <see cref="AnimationName.Unknown"/> if no single clip does.</summary>
    public static AnimationName GetNameFromAnimationType(PlayerAnimation animationID) =>
        animationID switch
        {
            PlayerAnimation.PASS_LONG => AnimationName.Pass_Long,
            PlayerAnimation.PASS_SHORT => AnimationName.Pass_Short,
            PlayerAnimation.PASS_CURL => AnimationName.Pass_Curl,
            PlayerAnimation.PASS_CUT => AnimationName.Pass_Cut,
            PlayerAnimation.PASS_SLICE => AnimationName.Pass_Slice,
            PlayerAnimation.PASS_STRAIGHT => AnimationName.Pass_Straight,
            PlayerAnimation.PASS_SIDEFOOT => AnimationName.Pass_Sidefoot,
            PlayerAnimation.FOOT_CONTROL => AnimationName.Foot_Control,
            PlayerAnimation.FOOT_CONTROL_2 => AnimationName.Ball_Set_Stop,
            PlayerAnimation.KNEE_CONTROL => AnimationName.Knee_Control,
            PlayerAnimation.WAIST_CONTROL => AnimationName.Waist_Control,
            PlayerAnimation.CHEST_CONTROL => AnimationName.Chest_Control,
            PlayerAnimation.SHOOT => AnimationName.Shoot,
            PlayerAnimation.KICK_FOLLOWTHROUGH => AnimationName.Kick_Followthrough,
            PlayerAnimation.VOLLEY => AnimationName.Volley,
            PlayerAnimation.OVERHEAD_KICK => AnimationName.Overhead_Kick,
            PlayerAnimation.STANDING_HEADER => AnimationName.Standing_Header,
            PlayerAnimation.HEADER => AnimationName.Jump_Header,
            PlayerAnimation.SLIDE_TACKLE => AnimationName.Slide_Tackle,
            PlayerAnimation.TACKLE => AnimationName.Standing_Tackle,
            PlayerAnimation.TACKLE_REACTION => AnimationName.Tackle_Reaction,
            PlayerAnimation.THROW_IN => AnimationName.Throw_In,
            PlayerAnimation.CHOP => AnimationName.Chop,
            PlayerAnimation.LACROQUETA => AnimationName.LaCroqueta,
            PlayerAnimation.CROSSBODYDRAG => AnimationName.CrossBodyDrag,
            PlayerAnimation.SINGLEFEINT => AnimationName.SingleFeint,
            PlayerAnimation.DOUBLEFEINT => AnimationName.DoubleFeint,
            PlayerAnimation.HIGH_BLOCK => AnimationName.High_Block,
            PlayerAnimation.GK_JUMP_CATCH => AnimationName.GK_Jump_Catch,
            PlayerAnimation.GK_CHEST_CATCH => AnimationName.GK_Chest_Catch,
            PlayerAnimation.GK_SCOOP => AnimationName.GK_Scoop,
            PlayerAnimation.GK_PUNCH => AnimationName.Goalkeeper_Punch,
            PlayerAnimation.PLACE_BALL => AnimationName.Place_Ball,
            PlayerAnimation.TOUCH_SIDE_HEEL => AnimationName.Touch_Side_Heel,
            PlayerAnimation.DRIBBLE_RIGHT => AnimationName.DribbleRight,
            PlayerAnimation.DRIBBLE_LEFT => AnimationName.DribbleLeft,
            PlayerAnimation.DRIBBLE => AnimationName.Dribble,
            PlayerAnimation.DRIBBLE2 => AnimationName.Dribble2,
            PlayerAnimation.CONTROL_HIGH_KICK => AnimationName.ControlHighKick,
            PlayerAnimation.CONTROL_DROP_CUSH => AnimationName.ControlDropCush,
            PlayerAnimation.CONTROL_CUSH_PASS => AnimationName.ControlCushPass,
            PlayerAnimation.FOUL_FALL_ROLL => AnimationName.FoulFallRoll,
            PlayerAnimation.FOUL_FALL_KNEES => AnimationName.FoulFallKnees,
            PlayerAnimation.FOUL_FALL_KNEES_PROTEST => AnimationName.FoulFallKneesProtest,
            PlayerAnimation.TACKLE_BARGE => AnimationName.TackleBarge,
            PlayerAnimation.FOUL_DENY_ANGRY => AnimationName.FoulDenyAngry,
            PlayerAnimation.FOUL_DENY => AnimationName.FoulDeny,
            PlayerAnimation.SHOOT_HEADER => AnimationName.ShootHeader,
            PlayerAnimation.THROW_IN_SHORT => AnimationName.ThrowInShort,
            PlayerAnimation.THROW_IN_LONG => AnimationName.ThrowInLong,
            PlayerAnimation.THROW_IN_HOLDBALL => AnimationName.ThrowInHoldBall,
            PlayerAnimation.THROW_IN_FINDSPACE => AnimationName.ThrowInFindSpace,
            PlayerAnimation.THROW_IN_DUMMYFWD => AnimationName.ThrowInDummyFwd,
            PlayerAnimation.THROW_IN_DUMMY45DEG => AnimationName.ThrowInDummyDummy45Deg,
            PlayerAnimation.THROW_IN_RUNUP => AnimationName.ThrowInDummyRunUp,
            PlayerAnimation.THROW_IN_SHORT45DEG => AnimationName.ThrowInDummyShort45Deg,
            >= PlayerAnimation.CONTROL_CHEST_90DEG and <= PlayerAnimation.RUNNING_PASS => AnimationName.ControlChest90Deg
                + (animationID - PlayerAnimation.CONTROL_CHEST_90DEG),
            _ => AnimationName.Unknown,
        };

    /// <summary>Whether playing this touches the ball, so that its contact has to be met in time.</summary>
    public static bool IsBallAction(PlayerAnimation animationID) =>
        (int)animationID is >= 0 and <= 15 or >= 18 and <= 23 or >= 39 and <= 57 or 61 or >= 64 and <= 101;
}
