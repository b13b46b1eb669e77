namespace Zor.World;

public static partial class PlayerPotentialManager
{
    /// <summary>Counts how many players of one age may still reach each of the highest potentials.</summary>
    public sealed class PlayerPotentialAllocationManager
    {
        /// <summary>
        /// How many players of one age may have each potential. A player who reaches 95 stays there for some five years, so two of each age
        /// make about eight at a time.
        /// </summary>
        // csharpier-ignore
        public static readonly IReadOnlyDictionary<int, int> PotentialAllocationGuide = new Dictionary<int, int>
        {
            [99] = 0, [98] = 0, [97] = 1, [96] = 0, [95] = 1, [94] = 3, [93] = 3, [92] = 7, [91] = 14, [90] = 21, [89] = 38, [88] = 59, [87] = 87, [86] = 102, [85] = 142,
        };

        private readonly Dictionary<int, int> potentialAllocationCount = new(PotentialAllocationGuide);
        private readonly int minPotentialRating = PotentialAllocationGuide.Keys.Min();
        private readonly int maxPotentialRating = PotentialAllocationGuide.Keys.Max();

        public void Reset()
        {
            foreach (var (potential, places) in PotentialAllocationGuide)
                potentialAllocationCount[potential] = places;
        }

        /// <summary>
        /// Finds the highest potential with a free place, starting from the given one, and takes the place. If none is free, the result is
        /// one below the lowest of the table.
        /// </summary>
        public byte ReducePotentialIfAllocationIsTooHigh(byte playerPotential)
        {
            int potential = playerPotential;
            while (potential >= minPotentialRating && potential <= maxPotentialRating)
            {
                if (potentialAllocationCount[potential] > 0)
                {
                    potentialAllocationCount[potential]--;
                    break;
                }
                potential--;
            }
            return (byte)potential;
        }
    }
}
