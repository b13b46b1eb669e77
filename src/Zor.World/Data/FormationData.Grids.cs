using static Zor.Core.PlayerPosition;

namespace Zor.World;

public static partial class FormationData
{
    private const PlayerPosition AnyDMC = DMC | MC;

    public static readonly FormationPositionGrid g_formation_grid_position_3_at_the_back = PositionGrid(DMR | MR, DML | ML);

    public static readonly FormationPositionGrid g_formation_grid_position_4_at_the_back = PositionGrid(DMR | MR | AMR, DML | ML | AML);

    /// <summary>The positions in each cell. Formations with three and with four defenders differ only on the flanks of midfield.</summary>
    private static FormationPositionGrid PositionGrid(PlayerPosition rightMidfield, PlayerPosition leftMidfield) =>
        new(
            new[,]
            {
                { GK, GK, GK, GK, GK, GK, GK },
                { DR | DMR, DC, DC, DC, DC, DC, DL | DML },
                { DR | DMR, DC, DC, DC, DC, DC, DL | DML },
                { DMR, DMC, DMC, DMC, DMC, DMC, DML },
                { DMR, AnyDMC, AnyDMC, AnyDMC, AnyDMC, AnyDMC, DML },
                { rightMidfield, AnyDMC, AnyDMC, AnyDMC, AnyDMC, AnyDMC, leftMidfield },
                { AMR, AMC | AMR, AMC, AMC, AMC, AML | AMC, AML },
                { AMR | FR, AMC | AMR | FR, AMC | FC, AMC | FC, AMC | FC, AML | AMC | FL, AML | FL },
                { FR, FC | FR, FC, FC, FC, FL | FC, FL },
            }
        );
}
