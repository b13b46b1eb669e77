namespace Zor.World;

/// <summary>
/// Numbers for the user's own formations as they were in a match. Reports refer to them, so such a number always stands for the same
/// positions, even after the user has moved his players again.
/// </summary>
public static class PlayedFormations
{
    private const int First = FormationData.CustomFormationIDSoftSave + 1;

    private static OrderedDictionary<int, CustomFormation> Kept => Game.GetInstance().ManagedClubProfile.CustomFormations;

    /// <summary>The number of a formation in a match. The game's own formations, which nobody can change, keep their id.</summary>
    public static byte NumberOf(byte formationID)
    {
        if (formationID is < FormationData.CustomFormationID1 or >= First)
            return formationID;
        var formation = FormationData.Formations[formationID];
        return NumberOf(formation.PosData, formation.NameToKeep);
    }

    /// <param name="places">The positions on the pitch, in the order of the line-up.</param>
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
            // When all of the more than two hundred numbers are used, that of the formation is used again that was not played for longest.
            number = Kept.Keys.First(id => id >= First);
            Kept.Remove(number);
        }
        FormationData.Formations[number].Name = name;
        FormationData.Formations[number].PosData = Array.ConvertAll(places, cell => new FormationPosData(cell.pos[0], cell.pos[1]));
        FormationHelperFactory.UpdateFormationHelperCustom((byte)number);
        return (byte)number;
    }

    /// <summary>Stores a formation in the career, because a match report will refer to it.</summary>
    /// <returns>The number for the report.</returns>
    public static byte Keep(byte formationID)
    {
        byte number = NumberOf(formationID);
        if (number < First)
            return number;
        var formation = FormationData.Formations[number];
        string name = formation.NameToKeep;
        // The one played last stands at the end.
        Kept.Remove(number);
        Kept[number] = new CustomFormation { Name = name, Formation = formation.PosData };
        return number;
    }

    /// <summary>Formations that the user has tried in the running match and no report refers to.</summary>
    public static IEnumerable<int> Trials =>
        FormationData
            .Formations.Skip(First)
            .Where(formation => formation.PosData.Length > 0 && !Kept.ContainsKey(formation.Id))
            .Select(formation => formation.Id);

    /// <summary>To be called after a match. Frees the numbers of formations that were only tried.</summary>
    public static void ForgetTrials()
    {
        foreach (int id in Trials)
            FormationData.Formations[id].PosData = [];
    }

    /// <summary>
    /// The positions to draw for a report. Reports of older careers may refer to a formation that no longer exists; then the first one is
    /// shown.
    /// </summary>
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
