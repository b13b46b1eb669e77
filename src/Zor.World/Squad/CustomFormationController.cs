namespace Zor.World;

/// <summary>Lets the user place his players freely, within limits, and stores the formations that he makes.</summary>
public static class CustomFormationController
{
    public const int MaxColumnCount = 5;
    public const int MaxWingCount = 3;
    public const int MinDefenceCount = 3;
    public const int MinMidfieldCount = 2;
    public const int MinForwardCount = 1;

    private const int MinCentreBacks = 2;

    /// <summary>The ids under which the user can store formations.</summary>
    public static readonly int[] CustomFormationIDs =
    [
        FormationData.CustomFormationID1,
        FormationData.CustomFormationID2,
        FormationData.CustomFormationID3,
    ];

    private static OrderedDictionary<int, CustomFormation> Kept => Game.GetInstance().ManagedClubProfile.CustomFormations;

    private static cInstructions Instructions => TacticsController.Current.inst!;

    /// <summary>The present positions on the pitch, by place in the line-up.</summary>
    public static FormationPosData[] CurrentFormation => FormationData.Formations[Instructions.formationid].PosData;

    /// <summary>Why a player may not move to a free cell; null when he may.</summary>
    public static string? Refusal(IReadOnlyList<FormationPosData> formation, int lineupIndex, FormationPosData target)
    {
        var field = formation.Skip(1).ToList();
        var own = formation[lineupIndex];
        var (wing, part) = (WingOf(target), PartOf(own));
        if (wing != GridSection.Middle && wing != WingOf(own) && field.Count(cell => WingOf(cell) == wing) >= MaxWingCount)
            return Translation.GetText(wing == GridSection.Left ? "cust-tactics-players-left" : "cust-tactics-players-right");
        if (target.pos[1] != own.pos[1] && field.Count(cell => cell.pos[1] == target.pos[1]) >= MaxColumnCount)
            return Translation.GetText("cust-tactics-players-line");
        if (part != PartOf(target) && field.Count(cell => PartOf(cell) == part) <= MinimumOf(part))
            return NeedsMore(part);
        int centreBacks = field.Count(IsCentreBack) - (IsCentreBack(own) ? 1 : 0) + (IsCentreBack(target) ? 1 : 0);
        return centreBacks < MinCentreBacks
            ? Translation.GetText("cust-tactics-centre-backs", ("x", MinCentreBacks.ToString(AppState.Culture)))
            : null;
    }

    /// <summary>
    /// Moves a player of the eleven to a free cell. If the result is one of the game's formations, that one is chosen; otherwise it is
    /// stored as the user's own.
    /// </summary>
    /// <remarks>During a match only the formation of that match changes, not the one of the career.</remarks>
    /// <returns>Why he may not go there; null when he was moved.</returns>
    public static string? Move(int lineupIndex, FormationPosData target)
    {
        if (lineupIndex == 0)
            return Translation.GetText("cust-tactics-keeper");
        if (Refusal(CurrentFormation, lineupIndex, target) is { } refusal)
            return refusal;
        var moved = Copy(CurrentFormation);
        moved[lineupIndex] = new FormationPosData(target.pos[0], target.pos[1]);
        var known = FormationData.Formations.Take(FormationData.CustomFormationIDSoftSave);
        if (known.FirstOrDefault(formation => IsSame(formation.PosData, moved)) is { } found)
            TakeKnown(found, moved);
        else if (TacticsController.MatchTactics != null)
            TacticsController.SetFormationID(
                PlayedFormations.NumberOf(moved, FormationData.Formations[Instructions.formationid].NameToKeep)
            );
        else
            SoftSaveCustomFormation(moved);
        // The user wants this man there, and not whom the assistant would choose for the place.
        TacticsController.Current.isPicked = false;
        return null;
    }

    /// <summary>
    /// Stores the present formation and instructions in one of the user's three places. The place keeps its name; an empty one gets that of
    /// the formation.
    /// </summary>
    public static void Keep(int id)
    {
        var cells = Copy(CurrentFormation);
        Store(id, cells);
        ForgetUnsaved();
    }

    /// <summary>Loads a stored formation with its instructions.</summary>
    public static void LoadCustomFormation(int id)
    {
        if (!Kept.TryGetValue(id, out var kept))
            return;
        Instructions.copy(kept.Instructions);
        TacticsController.SetFormationID(id);
        TacticsController.KeepDuties();
        TacticsController.KeepOwnWay();
    }

    /// <summary>Adds the stored formations to those of the game, after a career has been loaded.</summary>
    public static void LoadSavedFormations(ManagedClubProfile profile)
    {
        foreach (var (id, kept) in profile.CustomFormations)
        {
            PlayedFormations.MakeRoom(id);
            FormationData.Formations[id].PosData = Copy(kept.Formation);
        }
    }

    /// <summary>
    /// The user's formations are there for his club and for his national team. When one of the two changes or removes a formation, the other
    /// goes on playing in it as it was.
    /// </summary>
    private static void LeaveToOtherTeam(int id)
    {
        foreach (var team in (cTactics?[])[Game.CurrentUserClub?.currentTactics, Game.CurrentUserManagedAssociation?.CurrentTactics])
            if (team != TacticsController.Current && team?.inst is { } told && told.formationid == id)
                told.formationid = PlayedFormations.Keep((byte)id);
    }

    private static void ForgetUnsaved()
    {
        LeaveToOtherTeam(FormationData.CustomFormationIDSoftSave);
        Kept.Remove(FormationData.CustomFormationIDSoftSave);
    }

    private static void SoftSaveCustomFormation(FormationPosData[] cells) => Store(FormationData.CustomFormationIDSoftSave, cells);

    private static void Store(int id, FormationPosData[] cells)
    {
        LeaveToOtherTeam(id);
        if (id == FormationData.CustomFormationIDSoftSave || !Kept.TryGetValue(id, out var kept))
            Kept[id] = kept = new CustomFormation { Name = FormationData.Formations[Instructions.formationid].NameToKeep };
        kept.Formation = cells;
        FormationData.Formations[id].PosData = Copy(cells);
        FormationHelperFactory.UpdateFormationHelperCustom((byte)id);
        TacticsController.SetFormationID(id);
        kept.Instructions = new cInstructions();
        kept.Instructions.copy(Instructions);
        TacticsController.NameOwners(kept.Instructions);
    }

    /// <summary>
    /// Chooses one of the game's formations. Its places may have another order, so the line-up is reordered and all players stay where they
    /// were put.
    /// </summary>
    private static void TakeKnown(Formation found, FormationPosData[] moved)
    {
        TacticsController.Rearrange(
            found.Id,
            Array.ConvertAll(found.PosData, cell => Array.FindIndex(moved, other => IsSame(other, cell)))
        );
        if (TacticsController.MatchTactics == null)
            ForgetUnsaved();
    }

    private static FormationPosData[] Copy(FormationPosData[] cells) =>
        Array.ConvertAll(cells, cell => new FormationPosData(cell.pos[0], cell.pos[1]));

    private static bool IsSame(FormationPosData[] known, FormationPosData[] cells) =>
        known.Length == cells.Length && Array.TrueForAll(known, cell => Array.Exists(cells, other => IsSame(cell, other)));

    private static bool IsSame(FormationPosData one, FormationPosData other) => one.pos[0] == other.pos[0] && one.pos[1] == other.pos[1];

    private static string NeedsMore(PositionSection part) =>
        Translation.GetText(
            part switch
            {
                PositionSection.Defence => "cust-tactics-defence",
                PositionSection.Midfielder => "cust-tactics-midfield",
                _ => "cust-tactics-forward",
            },
            ("x", MinimumOf(part).ToString(AppState.Culture))
        );

    private static int MinimumOf(PositionSection part) =>
        part switch
        {
            PositionSection.Defence => MinDefenceCount,
            PositionSection.Midfielder => MinMidfieldCount,
            _ => MinForwardCount,
        };

    private static GridSection WingOf(FormationPosData cell) =>
        cell.pos[0] switch
        {
            <= 1 => GridSection.Right,
            >= 5 => GridSection.Left,
            _ => GridSection.Middle,
        };

    private static PositionSection PartOf(FormationPosData cell) =>
        cell.pos[1] switch
        {
            <= 3 => PositionSection.Defence,
            <= 6 => PositionSection.Midfielder,
            _ => PositionSection.Forward,
        };

    private static bool IsCentreBack(FormationPosData cell) => cell.pos[1] is 1 or 2 && cell.pos[0] is >= 1 and <= 5;
}
