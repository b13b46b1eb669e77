namespace Zor.Core;

public static partial class Constants
{
    public const short CONST_MESSAGE_TYPE_CLUB = 0;
    public const short CONST_MESSAGE_TYPE_NEWS = 1;
    public const short CONST_MESSAGE_TYPE_BOTH = 2;

    public const short CONST_MESSAGE_TYPE_EVENT = 227;
    public const short CONST_MESSAGE_TYPE_INCOMING_PENDING_TRANSFER_REMINDER = 241;

    // Marks before a line in the text of a message: they tell who speaks, or that the line is a time.
    public const char ManagerMessageSymbol = '\u2310';
    public const char PlayerMessageSymbol = '\u2319';
    public const char NeutralMessageSymbol = '\u2AED';
    public const char BetterMoodMessageSymbol = '\u2912';
    public const char WorseMoodMessageSymbol = '\u2913';
    public const char TimeStampMessageSymbol = '\uFFE2';
    public const char MessageSymbol = '\u2AEC';
}
