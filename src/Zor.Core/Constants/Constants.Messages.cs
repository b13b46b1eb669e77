namespace Zor.Core;

public static partial class Constants
{
    public const short CONST_MESSAGE_TYPE_CLUB = 0;
    public const short CONST_MESSAGE_TYPE_NEWS = 1;
    public const short CONST_MESSAGE_TYPE_BOTH = 2;

    public const short CONST_MESSAGE_TYPE_SEASON_STARTING_SOON = 17;
    public const short CONST_MESSAGE_TYPE_MATCH_RESULT_IN = 101;
    public const short CONST_MESSAGE_TYPE_TRANSFER_BID_ACCEPTED = 201;
    public const short CONST_MESSAGE_TYPE_TRANSFER_BID_REJECTED = 202;
    public const short CONST_MESSAGE_TYPE_EVENT = 227;
    public const short CONST_MESSAGE_TYPE_TRANSFERS_LOAN_BID_ACCEPTED = 231;
    public const short CONST_MESSAGE_TYPE_TRANSFERS_LOAN_BID_REJECTED = 232;
    public const short CONST_MESSAGE_TYPE_INCOMING_PENDING_TRANSFER_REMINDER = 241;
    public const short CONST_MESSAGE_TYPE_STAFFTRANSFER_RELEASED = 293;
    public const short CONST_MESSAGE_TYPE_STAFFTRANSFER_COMPLETED = 294;
    public const short CONST_MESSAGE_TYPE_STAFFTRANSFER_CONFIRMED = 295;
    public const short CONST_MESSAGE_TYPE_STAFFTRANSFER_BROKE_DOWN = 296;
    public const short CONST_MESSAGE_TYPE_STAFFTRANSFER_CONTRACT_NEGOTIATIONS = 297;
    public const short CONST_MESSAGE_TYPE_STAFFTRANSFER_BID_REJECTED = 298;
    public const short CONST_MESSAGE_TYPE_STAFFTRANSFER_BID_SENT = 299;

    public const short CONST_MESSAGE_RANDEV_SIGNING_EXPENSIVE = 600;
    public const short CONST_MESSAGE_RANDEV_SIGNING_PLEASED = 603;
    public const short CONST_MESSAGE_RANDEV_RIVALGAME_GENERAL = 604;
    public const short CONST_MESSAGE_RANDEV_RIVALGAME_CHALLENGE = 605;
    public const short CONST_MESSAGE_RANDEV_RIVALGAME_FAVOURITES = 606;
    public const short CONST_MESSAGE_RANDEV_RIVALGAME_UNDERPERFORMING_PLAYER = 607;
    public const short CONST_MESSAGE_RANDEV_RIVALGAME_KEY_PLAYER = 608;
    public const short CONST_MESSAGE_RANDEV_RIVALGAME_DROP_PLAYER = 609;
    public const short CONST_MESSAGE_RANDEV_RIVALGAME_PERFORMANCE = 610;
    public const short CONST_MESSAGE_RANDEV_RIVALGAME_INTERESTING_RESULTS = 611;
    public const short CONST_MESSAGE_RANDEV_CUP_DRAW = 651;
    public const short CONST_MESSAGE_RANDEV_GOALS = 658;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_TRAINING = 669;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_NIGHTCLUB = 670;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_TRAINING_RESP_0 = 671;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_TRAINING_RESP_1 = 672;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_TRAINING_RESP_2 = 673;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_TRAINING_RESP_3 = 674;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_TRAINING_RESP_4 = 675;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_TRAINING_RESP_5 = 676;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_NIGHTCLUB_RESP_0 = 677;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_NIGHTCLUB_RESP_1 = 678;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_NIGHTCLUB_RESP_2 = 679;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_NIGHTCLUB_RESP_3 = 680;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_NIGHTCLUB_RESP_4 = 681;
    public const short CONST_MESSAGE_RANDEV_DISCIPLINE_NIGHTCLUB_RESP_5 = 682;

    public const short CONST_MESSAGE_TYPE_JOB_APPLICATION_ACCEPT = 1007;
    public const short CONST_MESSAGE_SCOUT_NEXT_OPPOSITION = 1009;

    // Marks of the speaker, or of the time, before a line of a message's text chain.
    public const char ManagerMessageSymbol = '\u2310';
    public const char PlayerMessageSymbol = '\u2319';
    public const char NeutralMessageSymbol = '\u2AED';
    public const char TimeStampMessageSymbol = '\uFFE2';
    public const char MessageSymbol = '\u2AEC';

    /// <summary>Parts the fields of a text that the save keeps.</summary>
    public const char SAVE_SPACER = '\u2502';
}
