using System.Numerics;
using ME;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The benches of both sides: the substitutes, the coach, his assistant and the physio.</summary>
sealed class Benches
{
    private const int Staff = 3,
        MostBeforePodium = 8;

    private static readonly SKColor Dark = Shade.Of("#161C21");

    private readonly BenchMan[][] staff;
    private readonly Vector3[][] seats;

    /// <param name="outfits">The clothes of both sides.</param>
    /// <param name="level">The level of the main stand, in front of which the benches are.</param>
    /// <param name="coaches">The faces of both coaches. The rest of the staff get faces at random.</param>
    public Benches(FixtureKitHelper kits, Outfit[] outfits, int level, FaceRecipe?[] coaches)
    {
        var physio = Outfit.Of(kits, PitchPlayerType.PHYSIO) with { HasTrousers = true };
        staff = [.. outfits.Select((outfit, side) => StaffOf((TeamID)side, outfit, physio, coaches[side]))];
        seats = [Dugouts.SeatsOf(level, TeamID.HOME), Dugouts.SeatsOf(level, TeamID.AWAY)];
    }

    public IEnumerable<SceneModel> Models => staff.SelectMany(side => side).Select(man => man.Figure.Model);

    /// <summary>
    /// Seats everybody who is not on the pitch and has not been sent away. When a side lifts a trophy, nobody stays on its bench.
    /// </summary>
    public void Advance(in MatchMoment now, IReadOnlyList<MatchMan> men)
    {
        for (int side = 0; side < 2; side++)
        {
            if (now.Scene == eCutScene.TrophyCelebration && side == (int)now.Winner)
            {
                Celebrate(side, now, men);
                continue;
            }
            for (int i = 0; i < Staff; i++)
                staff[side][i].Advance(i == 0 ? Dugouts.CoachOf(seats[side]) : seats[side][i - 1], i == 0, now);
            int seat = Staff - 1;
            var squad = now.Match.squads[side];
            for (int i = 0; i < men.Count && seat < seats[side].Length; i++)
            {
                var man = men[i];
                if ((int)man.Player.team.homeAway == side && !man.IsShown && squad.isAvailable(man.Player.playerNum - 1))
                    man.Sit(seats[side][seat++], now);
            }
        }
    }

    private void Celebrate(int side, in MatchMoment now, IReadOnlyList<MatchMan> men)
    {
        for (int i = 0; i < Staff; i++)
            staff[side][i].Join(FinalWhistle.BesidePodium(i), now);
        int place = 0;
        for (int i = 0; i < men.Count && place < MostBeforePodium; i++)
        {
            var man = men[i];
            if ((int)man.Player.team.homeAway == side && !man.IsShown && !now.Match.squads[side].isSentOff(man.Player.playerNum - 1))
                man.Join(FinalWhistle.BeforePodium(place++), now);
        }
    }

    private static BenchMan[] StaffOf(TeamID side, Outfit outfit, Outfit physio, FaceRecipe? coach)
    {
        var suit = new Outfit(Dark, outfit.Shirt, ClubKitStyle.Block, Dark, Dark, SKColors.White, Dark, SKColors.White, outfit.Badge)
        {
            HasTrousers = true,
        };
        var chance = new Picks((outfit.Badge?.Id ?? 0) * 11L + 3);
        // The user appears in the clothes that he has chosen for himself.
        return
        [
            coach is { Own: not null } ? new(new Footballer(new ClothesSheet(coach)), side, (float)chance.Next()) : Man(suit, 52, coach),
            Man(suit, 41),
            Man(physio, 36),
        ];

        BenchMan Man(Outfit wears, int age, FaceRecipe? face = null) =>
            new(
                new Footballer(
                    new ManSheet(wears, face ?? new FaceRecipe(chance.Below(100_000), age), LongSleeves: true),
                    1.7f + (float)chance.Next() * .18f
                ),
                side,
                (float)chance.Next()
            );
    }
}
