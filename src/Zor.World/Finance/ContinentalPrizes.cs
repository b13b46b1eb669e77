namespace Zor.World;

/// <summary>What the stages of a continental competition are worth, by the code of the stage.</summary>
public sealed class ContinentalPrizes(params (string Code, double Amount)[] stages)
{
    /// <summary>False where they are paid with the entry.</summary>
    public bool PaysEarlyRounds { get; init; } = true;

    /// <summary>What a club gets that goes all the way; empty where prizes are not worth a plan.</summary>
    public string[] OfAGoodSeason { get; init; } = [];

    /// <summary>0 where nothing is paid.</summary>
    public double this[int index] => stages.ElementAtOrDefault(index).Amount;

    public double this[string code] => this[IndexOf(code)];

    /// <summary>-1 for a stage that is not paid.</summary>
    public int IndexOf(string code) => Array.FindIndex(stages, stage => stage.Code == code);
}
