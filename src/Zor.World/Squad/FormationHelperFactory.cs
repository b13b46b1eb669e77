namespace Zor.World;

/// <summary>Keeps a <see cref="FormationHelper"/> for each formation.</summary>
public static class FormationHelperFactory
{
    private static readonly Dictionary<byte, FormationHelper> formationHelpersDict = [];

    private static List<Formation>? formations;

    public static FormationHelper GetFormationHelper(byte formationId)
    {
        // When another career is opened, the list of formations is a new one.
        if (formations != FormationData.Formations)
        {
            formationHelpersDict.Clear();
            formations = FormationData.Formations;
        }
        if (formationHelpersDict.TryGetValue(formationId, out var helper))
            return helper;
        return formationHelpersDict[formationId] = Create(formationId);
    }

    /// <summary>To be called when the user has changed a formation of his own.</summary>
    public static void UpdateFormationHelperCustom(byte formationID)
    {
        if (formationHelpersDict.ContainsKey(formationID))
            formationHelpersDict[formationID] = Create(formationID);
    }

    private static FormationHelper Create(byte formationId)
    {
        var helper = new FormationHelper();
        helper.FillFormationPositions(formationId);
        return helper;
    }
}
