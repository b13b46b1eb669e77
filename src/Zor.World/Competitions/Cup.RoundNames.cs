namespace Zor.World;

public partial class Cup
{
    /// <summary>A round of its own name, or one counted from the final; -1 stands for the round that is being played.</summary>
    public string GetRoundName(int currentRound)
    {
        int round = currentRound == -1 ? CurrentRound : currentRound;
        if (RoundNames.TryGetValue((byte)round, out string? name))
            return name.FirstLetterToUpperCaseOrConvertNullToEmptyString();
        return (NumRounds - round) switch
        {
            0 => Translation.GetText("cup-final"),
            1 => Translation.GetText("cup-semi-final"),
            2 => Translation.GetText("cup-quarter-final"),
            _ =>
                $"{Helpers.GetOrdinalString(round + 1, false).FirstLetterToUpperCaseOrConvertNullToEmptyString()} {Translation.GetText("cup-round")}",
        };
    }
}
