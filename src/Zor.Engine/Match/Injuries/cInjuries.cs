namespace ME;

/// <summary>The injuries that a match knows, and what they mean for the man and for play.</summary>
public sealed partial class cInjuries(cRand rand)
{
    /// <summary>Draws for how many days a man is out. The longest time is never drawn, unless it is the only one.</summary>
    public int getDuration(cInjuredPart injData) => (int)(injData.minDays + (injData.maxDays - injData.minDays) * rand.Float());

    public static bool needsPhysio(cInjuredPart injData) => injData.severity > 1;

    public static bool needsMedics(cInjuredPart injData) => injData.severity > 3;

    /// <summary>Whether the player cannot go on.</summary>
    public static bool isMatchEnding(cInjuredPart injData) => injData.severity > 3;

    /// <summary>Whether a state is one in which an injury goes on record.</summary>
    public static bool isInjuryRecordState(int engineState) =>
        engineState is engineStates.INJURY_NO_WITHDRAWAL or engineStates.INJURY_WITHDRAWAL or engineStates.INJURY_TEMP_WITHDRAWAL;

    /// <summary>The keys of the injuries that pass a test, which is handed <paramref name="obj"/> with each of them.</summary>
    public static List<int> filter<T>(Func<cInjuredPart, T, bool> callback, T obj)
    {
        var passed = new List<int>();
        foreach (var (key, injury) in data)
        {
            if (callback(injury, obj))
                passed.Add(key);
        }
        return passed;
    }
}
