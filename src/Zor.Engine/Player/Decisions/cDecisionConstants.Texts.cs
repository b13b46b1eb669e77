/*
 * Keeps the wording of rejections apart from the names and limits in the rest of the class.
 * cDecisionResult.Reject takes such a text but discards it and stores only the REJECTED state, so
 * there the wording has no effect on which option wins. As constants, the texts are copied into
 * each assembly that uses them, which must be rebuilt after a change.
 */
namespace ME;

/// <content>Texts for the debug views: why an option was ruled out, and what made up its score.</content>
public static partial class cDecisionConstants
{
    public const string REASON_TACKLE_PLAYER_NOT_ON_PITCH = "Tackle involves a player that is no longer on the pitch";
    public const string REASON_TACKLE_RESTITUTION_LOW = "Restitution too low";
    public const string REASON_CONTROL_GROUND = "No need to control the ball low to the ground";
    public const string REASON_CONTROL_GOALKEEPER_AIR = "Goalkeeper cannot control the ball in the air";
    /// <summary>
    /// The 5m and the 20% are plain words here, not tied to any value in the code; whoever changes
    /// that rule has to change the text by hand.
    /// </summary>
    public const string REASON_FK_FWD_PASS_DENIED =
        "No passes allowed beyond 5m into the opposition half, further than this, it failed a 20% dice roll";
    /// <summary>
    /// The setting is named only inside the text, so renaming it will not update this line. The
    /// text speaks of the opposition's passing as a whole, the constant's name only of forward
    /// passes.
    /// </summary>
    public const string REASON_NO_FWD_PASSES_ALLOWED = "Opposition team can't pass (debugLetBotPass value set to false)";
    public const string REASON_LONG_BALL_TOO_HIGH = "Ball is too high off the ground to attempt a long ball";
    public const string REASON_NO_VALID_SPACE_BALL_OPTIONS = "No valid spaceballs available";
    public const string REASON_NO_TARGETTED_PASS_FOUND = "No targetted pass found";
    public const string REASON_BACKPASS_TOO_FAR_BACK = "Position of kicker is too far back";
    public const string REASON_BACKPASS_NO_GOOD_CANDIDATES = "No good candidates for backpasses detected";
    public const string REASON_BACKPASS_NO_CANDIDATES_NEARBY = "No candidates within range of this player";
    public const string REASON_SHOOT_TOO_FAR_AWAY = "Too far away to shoot";
    /// <summary>
    /// Ends in a colon and a space so that a detail can be appended.
    /// </summary>
    public const string REASON_SHOOT_FAILED_PRE_KICK = "Failed on pre-kick setup: ";
    /// <summary>
    /// This reason concerns a comparison with another option, not a flaw in the shot itself.
    /// </summary>
    public const string REASON_SHOOT_FAILED_HIGHSCORE = "Higher score already found";
    public const string REASON_NOT_ENOUGH_ENERGY = "Not enough energy.";
    public const string REASON_FORWARD_RUN_CLOSE_TO_OFFSIDE = "This player would end up too far offside with the selected run";
    /// <summary>
    /// The range meant here is the distance to an opponent, not to the ball or to the run's target.
    /// </summary>
    public const string REASON_FORWARD_RUN_OUT_OF_RANGE = "No opposition player close enough";
    /// <summary>
    /// The general text for a failed roll; the movement attribute and the midfield run have their
    /// own, which tells the rolls apart in a debugger.
    /// </summary>
    public const string REASON_FAILED_DICE_ROLL = "Failed random chance dice roll";
    public const string REASON_MOVEMENT_ATTRIBUTE_REJECTED = "Failed a dice roll based on this players movement attribute";
    /// <summary>
    /// This text and the next mark the two ends of a band: a pass option must be neither too far
    /// from the ball nor too close to it.
    /// </summary>
    public const string REASON_PASS_OPTION_TOO_FAR_FROM_BALL = "This player is too far away from the ball to make themselves a pass option";
    public const string REASON_PASS_OPTION_TOO_CLOSE_TO_BALL = "This player is too close to the ball to make themselves a pass option";
    public const string REASON_PASS_OPTION_FREE_BALL = "No passing options during a free ball";
    public const string REASON_PASS_OPTION_TOO_FAR_FROM_FORMATION =
        "This player is too far away from formation, they need to get back first";
    public const string REASON_SPACE_RUN_ALREADY_IN_SPACE = "This player is already in space";
    /// <summary>
    /// Judges the midfield's average position, whereas REASON_MIDFIELD_RUN_OUT_OF_POSITION is about
    /// the single player.
    /// </summary>
    public const string REASON_MIDFIELD_TOO_SPREAD =
        "The average position of your midfield players is too far away from the intended formation shape";
    public const string REASON_MIDFIELD_RUN_CHANCE_FAILED = "Failed dice roll for chance to run";
    public const string REASON_MIDFIELD_RUN_OUT_OF_POSITION = "Player is too far out of position to run";
    public const string REASON_BOX_RUN_FORWARDS_ONLY = "Only midifield and forward players can make runs into the box";
    public const string REASON_BOX_RUN_DEEP_ROLE = "This players role isn't appropriate for making runs into the box";
    public const string REASON_OVERLAP_NO_WINGER = "Nobody on his flank to run past";
    public const string REASON_BOX_RUN_BALL_NOT_WIDE = "The ball is not in a crossing position";
    public const string REASON_BOX_RUN_PLAYER_OFFSIDE = "Player must get onside first before making a run into the box";
    /// <summary>
    /// The limit is counted for a formation row, not for the whole team.
    /// </summary>
    public const string REASON_BOX_RUN_MAX_PLAYERS_REACHED = "Maximum number of players from my formation row are making runs";
    public const string REASON_SUPPORT_ALREADY_CLOSE_PLAYERS = "The player with the ball has neaby support";
    public const string REASON_SUPPORT_TEAMMATES_TOO_FAR = "All players are too far from the player with ball";
    public const string REASON_SUPPORT_PLAYER_NOT_CLOSEST = "This player is not the best distance or position";
    /// <summary>
    /// The search for a run did end with a result, but it was the default point, so there is
    /// nothing to gain by running.
    /// </summary>
    public const string REASON_NO_BETTER_OPTION_THAN_DEFAULT = "The best index for run was the same as the default point";
}
