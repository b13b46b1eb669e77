namespace Zor.World;

/// <summary>What the stages of a continental competition are worth, by the code of the stage.</summary>
public sealed class ContinentalPrizes(params (string Code, double Amount)[] stages)
{
    /// <summary>False when the money for the early rounds is paid on entry.</summary>
    public bool PaysEarlyRounds { get; init; } = true;

    /// <summary>The codes of the prizes for a club that wins all rounds; empty for competitions with small prizes.</summary>
    public string[] OfAGoodSeason { get; init; } = [];

    /// <summary>The prize of a stage; 0 when nothing is paid.</summary>
    public double this[int index] => stages.ElementAtOrDefault(index).Amount;

    public double this[string code] => this[IndexOf(code)];

    /// <summary>-1 for a stage that is not paid.</summary>
    public int IndexOf(string code) => Array.FindIndex(stages, stage => stage.Code == code);
}
