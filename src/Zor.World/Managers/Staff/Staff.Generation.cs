/*
 * Fills g_staffdata and g_staffdata_attributes, which share their ids, with new staff and draws
 * their attributes. GenerateStaff has GenerateStaffForClub create people under ids from
 * g_staffdata_nextstaffid, with ClubID still 0, and then sets ClubID on that new range.
 * EmployScouts instead matches the club's scouts to g_Scouts and takes over the ids used there.
 * Scouts get their marks from CreateScoutAttributes, coaches and assistants from
 * CreateCoachAttributes.
 */
namespace Zor.World;

public sealed partial class Staff
{
    private const int UsualRating = 5;

    // csharpier-ignore
    private static readonly int[] UsualQueue =
    [
        COACH, ASSISTANT_MANAGER, COACH, ASSISTANT_MANAGER, COACH, ASSISTANT_MANAGER, COACH, ASSISTANT_MANAGER, COACH, ASSISTANT_MANAGER,
        SCOUT, PHYSIO, SCOUT, PHYSIO, SCOUT, PHYSIO,
    ];

    /// <summary>Creates the staff that the user finds at his club. They stay when he leaves.</summary>
    public static void GenerateStaff()
    {
        var game = Game.GetInstance();
        short club = Game.GetCurrentUserClubID();
        // A club that already has staff of any type is left alone, so a second call adds nobody.
        if (club == 0 || Club.GetStaff(club, TYPE_ALL).Count > 0)
            return;
        // Ids are handed out in a row, so everything from here to the counter's value after the
        // call is new.
        int first = game.g_staffdata_nextstaffid;
        GenerateStaffForClub(club);
        for (int id = first; id < game.g_staffdata_nextstaffid; id++)
            game.g_staffdata[id].ClubID = club;
    }

    /// <summary>Makes the scouts that the user can send out the only scouts on his club's staff.</summary>
    public static void EmployScouts()
    {
        var game = Game.GetInstance();
        short club = Game.GetCurrentUserClubID();
        if (club == 0)
            return;
        var travelling = game.g_scoutManager.g_Scouts;
        foreach (int id in Club.GetStaff(club, SCOUT).Where(id => !travelling.ContainsKey(id)))
        {
            // Both entries have to go, as they describe the same person under one id.
            game.g_staffdata.Remove(id);
            game.g_staffdata_attributes.Remove(id);
        }
        foreach (var (id, scout) in travelling)
        {
            if (!game.g_staffdata.TryGetValue(id, out var member))
            {
                int[] attributes = new int[NUM_STAFF_ATTRIBUTES];
                // The scout's id is the seed, so his marks are tied to him and not to the moment
                // when he is employed.
                game.Random.DrawFrom(id, () => CreateScoutAttributes(attributes, UsualRating));
                game.g_staffdata_attributes[id] = new ArrayInt { Array = attributes };
                game.g_staffdata[id] = member = new Staff
                {
                    Type = SCOUT,
                    Name = scout.Name,
                    CountryDataID = Game.clubData(club)?.CountryDataID ?? 0,
                    Rating = UsualRating,
                };
            }
            // A scout who was already in g_staffdata keeps his attributes and rating; only his
            // club is set.
            member.ClubID = club;
        }
    }

    /// <summary>Creates staff for a club, not employed yet. The same club always gets the same people.</summary>
    public static void GenerateStaffForClub(short clubid)
    {
        var game = Game.GetInstance();
        game.Random.DrawFrom(
            Club.GetClubDataID(clubid),
            () =>
            {
                int clubCountry = Game.clubData(clubid)?.CountryDataID ?? 0,
                    managerCountry = clubCountry;
                // Without a manager whose id is above UserManagerID, the club's country also
                // stands in for the manager's.
                if (Club.GetManagerID(clubid) is > ManagerController.UserManagerID and var manager)
                    managerCountry = ManagerList.GetCountryDataID(manager);
                int first = game.g_staffdata_nextstaffid;
                // Counts coaches and assistants separately. The usual queue has five of each, so
                // the numbers 1 to 5 give each group one person for every speciality.
                var made = new int[BaseWages.Length];
                foreach (int type in game.staffCreationQueue.Count > 0 ? game.staffCreationQueue : [.. UsualQueue])
                {
                    // The type is tested first, so scouts and physios use up no random number here
                    // and come from the club's country. Changing which draws happen, or their
                    // order, changes the people that a seed yields.
                    bool followsManager = type is ASSISTANT_MANAGER or COACH && game.Random.GetRand() % 2 == 0;
                    int[] attributes = new int[NUM_STAFF_ATTRIBUTES];
                    int id = game.g_staffdata_nextstaffid++;
                    game.g_staffdata[id] = new Staff
                    {
                        Type = type,
                        CountryDataID = followsManager ? managerCountry : clubCountry,
                        Rating = UsualRating,
                    };
                    game.g_staffdata_attributes[id] = new ArrayInt { Array = attributes };
                    switch (type)
                    {
                        case ASSISTANT_MANAGER or COACH:
                            CreateCoachAttributes(attributes, UsualRating, ++made[type]);
                            break;
                        case SCOUT:
                            CreateScoutAttributes(attributes, UsualRating);
                            break;
                        case PHYSIO:
                            attributes[PHYSIOTHERAPY] = UsualRating;
                            break;
                    }
                }
                // Names come in a second pass and depend on the country that each new member
                // received above.
                for (int id = first; id < game.g_staffdata_nextstaffid; id++)
                    game.g_staffdata[id].Name = Generator.GetFullManagerName(game.g_staffdata[id].CountryDataID);
            }
        );
    }

    /// <param name="coachexpertise">The speciality: 1 for keepers, then defence, attack, technique and strength; 0 for none.</param>
    public static void CreateCoachAttributes(int[] attributes, int rating, int coachexpertise)
    {
        var chance = Game.GetInstance().Random;
        int half = rating / 2;
        // Numbers 2 to 5 become the attributes 0 to 3, so 3 gives ATTACKING_COACHING. For 0 or
        // less the speciality is drawn; a draw of 4 is FITNESS_COACHING, for which BestOf has no
        // entry, so that coach is sure of no top mark.
        int special = coachexpertise switch
        {
            <= 0 => chance.GetRand() % 5,
            1 or > 5 => GOALKEEPER_COACHING,
            _ => coachexpertise - 2,
        };
        for (int i = DEFENSIVE_COACHING; i <= GOALKEEPER_COACHING; i++)
        {
            // BestOf sets this mark for a keepers' coach, so the loop ends without a draw for it.
            if (i == GOALKEEPER_COACHING && special == GOALKEEPER_COACHING)
                break;
            // Weak attributes are drawn up to half the rating, which is 2 for a rating of 5. An
            // attacking coach is weak in defence and keeping, but not in set pieces.
            bool isWeak = i switch
            {
                DEFENSIVE_COACHING => special is ATTACKING_COACHING or GOALKEEPER_COACHING,
                ATTACKING_COACHING => special is DEFENSIVE_COACHING or GOALKEEPER_COACHING,
                SETPIECE_COACHING => special is not (ATTACKING_COACHING or TECHNICAL_COACHING),
                GOALKEEPER_COACHING => true,
                _ => false,
            };
            attributes[i] = chance.GetRand(1, isWeak ? half : rating);
        }
        // This has to follow the loop, whose draws would otherwise overwrite the top marks.
        foreach (int best in BestOf(special))
            attributes[best] = rating;
    }

    /// <summary>
    /// Gives one of the two judging marks the full rating and draws the other from about two thirds
    /// of it upwards. With a rating of 5, low is 3.3 cut to 3.
    /// </summary>
    public static void CreateScoutAttributes(int[] attributes, int rating)
    {
        var chance = Game.GetInstance().Random;
        int low = (int)(rating * .66);
        int best = chance.GetRand() % 2 == 0 ? JUDGING_PLAYER_ABILITY : JUDGING_PLAYER_POTENTIAL;
        attributes[JUDGING_PLAYER_ABILITY] = chance.GetRand(low, rating);
        attributes[JUDGING_PLAYER_POTENTIAL] = chance.GetRand(low, rating);
        // Replaces the mark drawn for the stronger side, so both draws take place whichever side
        // that is.
        attributes[best] = rating;
    }

    /// <summary>The attributes in which a coach with a speciality is best; none for a coach without one.</summary>
    private static int[] BestOf(int special) =>
        special switch
        {
            DEFENSIVE_COACHING or ATTACKING_COACHING => [special],
            TECHNICAL_COACHING => [TECHNICAL_COACHING, SETPIECE_COACHING],
            PHYSICAL_COACHING => [PHYSICAL_COACHING, FITNESS_COACHING],
            GOALKEEPER_COACHING => [GOALKEEPER_COACHING, PHYSICAL_COACHING],
            _ => [],
        };
}
