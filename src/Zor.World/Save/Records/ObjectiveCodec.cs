namespace Zor.World;

/// <summary>The board's objectives are in one list. Before each stands the key of its kind.</summary>
internal sealed class ObjectiveCodec : SaveCodec<ClubObjectivesData>
{
    private static readonly uint Competition = KeyOf(nameof(CompClubObjective));
    private static readonly uint Finance = KeyOf(nameof(FinancialObjective));
    private static readonly uint Growth = KeyOf(nameof(GrowthObjective));

    public override void Write(SaveWriter writer, ClubObjectivesData value)
    {
        switch (value)
        {
            case CompClubObjective objective:
                Write(writer, Competition, objective);
                break;
            case FinancialObjective objective:
                Write(writer, Finance, objective);
                break;
            case GrowthObjective objective:
                Write(writer, Growth, objective);
                break;
            default:
                throw new NotSupportedException($"Saves know no objective of the kind {value.GetType().Name}.");
        }
    }

    public override ClubObjectivesData Read(SaveReader reader)
    {
        uint key = reader.Read<uint>();
        return key == Competition ? reader.Read<CompClubObjective>()
            : key == Finance ? reader.Read<FinancialObjective>()
            : key == Growth ? reader.Read<GrowthObjective>()
            : throw new SaveFileException($"No objective has the key {key}.");
    }

    /// <summary>A hash of the name that is the same in every run, unlike the built-in one.</summary>
    internal static uint KeyOf(string name)
    {
        uint hash = (uint)name.Length;
        for (int i = 0; i + 1 < name.Length; i += 2)
        {
            hash += name[i];
            hash = (hash << 16) ^ ((uint)name[i + 1] << 11) ^ hash;
            hash += hash >> 11;
        }
        if (name.Length % 2 == 1)
        {
            hash += name[^1];
            hash ^= hash << 11;
            hash += hash >> 17;
        }
        hash ^= hash << 3;
        hash += hash >> 5;
        hash ^= hash << 4;
        hash += hash >> 17;
        hash ^= hash << 25;
        return hash + (hash >> 6);
    }

    private static void Write<T>(SaveWriter writer, uint key, T objective)
    {
        writer.Write(key);
        writer.Write(objective);
    }
}
