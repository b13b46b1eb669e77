namespace Zor.World;

/// <remarks>The last look at a picked side.</remarks>
public sealed partial class Team
{
    /// <summary>Two men change places as long as the eleven gain by it, so that nobody sits on the bench who would do better than a man in the field.</summary>
    public void Settle()
    {
        bool hasChanged;
        do
        {
            hasChanged = false;
            for (int place = 1; place < Starters; place++)
            for (int other = place + 1; other < lineup.Length; other++)
            {
                if (lineup[place] == 0 || lineup[other] == 0)
                    continue;
                var (here, there) = (Game.playerData(lineup[place]), Game.playerData(lineup[other]));
                if (here.IsGoalKeeper || there.IsGoalKeeper || other >= Starters && there.Fitness <= PoorFitness)
                    continue;
                if (ValueAt(there, place) + ValueAt(here, other) <= ValueAt(here, place) + ValueAt(there, other))
                    continue;
                (lineup[place], lineup[other]) = (lineup[other], lineup[place]);
                hasChanged = true;
            }
        } while (hasChanged);

        int ValueAt(PlayerData player, int place) => place < Starters ? player.Rating - OutOfPosition(player, formationid, place) : 0;
    }

    /// <summary>How many points of his rating a man loses in a place of a formation.</summary>
    public static int OutOfPosition(PlayerData player, int formation, int place)
    {
        int[] cell = FormationData.Formations[formation].PosData[place].pos;
        return Enumerable
            .Range(0, FormationData.NumPositions)
            .Where(bit => (player.Position & 1 << bit) != 0)
            .Select(bit => (int)FormationData.Grid_outtapos_multi[bit, cell[1], cell[0]])
            .DefaultIfEmpty(100)
            .Min();
    }
}
