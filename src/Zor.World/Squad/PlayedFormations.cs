namespace Zor.World;

/// <summary>
/// The formations of the user's own as matches and reports know them. Each has a number that no other one gets, so its places
/// stay as they were when he moves his men again.
/// </summary>
public static class PlayedFormations
{
    private const int First = FormationData.CustomFormationIDSoftSave + 1;

    private static OrderedDictionary<int, CustomFormation> Kept => Game.GetInstance().ManagedClubProfile.CustomFormations;

    /// <summary>What a match calls a formation of the career. Those that nobody can change keep their id.</summary>
    public static byte NumberOf(byte formationID)
    {
        if (formationID is < FormationData.CustomFormationID1 or >= First)
            return formationID;
        var formation = FormationData.Formations[formationID];
        return NumberOf(formation.PosData, formation.NameToKeep);
    }

    /// <param name="places">In line-up order.</param>
    public static byte NumberOf(FormationPosData[] places, string name)
    {
        int number = First;
        for (; number <= byte.MaxValue; number++)
        {
            MakeRoom(number);
            var known = FormationData.Formations[number].PosData;
            if (known.Length == 0)
                break;
            if (IsSame(known, places))
                return (byte)number;
        }
        if (number > byte.MaxValue)
        {
            // After more than two hundred of them the oldest gives way.
            number = Kept.Keys.First(id => id >= First);
            Kept.Remove(number);
        }
        FormationData.Formations[number].Name = name;
        FormationData.Formations[number].PosData = Array.ConvertAll(places, cell => new FormationPosData(cell.pos[0], cell.pos[1]));
        FormationHelperFactory.UpdateFormationHelperCustom((byte)number);
        return (byte)number;
    }

    /// <summary>A report will speak of the formation, which so becomes part of the career.</summary>
    /// <returns>What the report is to call it.</returns>
    public static byte Keep(byte formationID)
    {
        byte number = NumberOf(formationID);
        if (number >= First && !Kept.ContainsKey(number))
        {
            var formation = FormationData.Formations[number];
            Kept[number] = new CustomFormation { Name = formation.NameToKeep, Formation = formation.PosData };
        }
        return number;
    }

    /// <summary>What the user has put together in the match that is on.</summary>
    public static IEnumerable<int> Trials =>
        FormationData
            .Formations.Skip(First)
            .Where(formation => formation.PosData.Length > 0 && !Kept.ContainsKey(formation.Id))
            .Select(formation => formation.Id);

    /// <summary>After a match: what was only tried out in it is free for others.</summary>
    public static void ForgetTrials()
    {
        foreach (int id in Trials)
            FormationData.Formations[id].PosData = [];
    }

    /// <summary>The places to draw. In older careers a report may speak of a formation that is gone.</summary>
    public static FormationPosData[] PlacesOf(int formationID) =>
        FormationData.Formations.ElementAtOrDefault(formationID) is { PosData.Length: > 0 } formation
            ? formation.PosData
            : FormationData.Formations[0].PosData;

    internal static void MakeRoom(int id)
    {
        while (FormationData.Formations.Count <= id)
            FormationData.Formations.Add(new Formation { Id = FormationData.Formations.Count });
    }

    public static bool IsSame(FormationPosData[] one, FormationPosData[] other) =>
        one.Length == other.Length && one.Zip(other).All(pair => pair.First.pos.AsSpan().SequenceEqual(pair.Second.pos));
}
