namespace Zor.World;

public partial class Cup
{
    /// <summary>The name of a round, either its own or one counted from the final; -1 stands for the present round.</summary>
    public string GetRoundName(int currentRound) =>
        CupScheduleTbl.GetTranslatedRoundName(StageOf(currentRound == -1 ? CurrentRound : currentRound));

    /// <summary>The round as saves keep it: a text key or a number, so that it can be shown in any language.</summary>
    [TextFamily("cup-", "final", "semi-final", "quarter-final")]
    private string StageOf(int round) =>
        RoundNames.TryGetValue((byte)round, out string? name)
            ? name
            : (NumRounds - round) switch
            {
                0 => "cup-final",
                1 => "cup-semi-final",
                2 => "cup-quarter-final",
                _ => (round + 1).ToString(CultureInfo.InvariantCulture),
            };
}
