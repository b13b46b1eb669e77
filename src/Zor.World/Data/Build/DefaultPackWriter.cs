namespace Zor.World;

/// <summary>Writes the pack that names players, managers, clubs and national sides whenever no other is chosen.</summary>
public sealed class DefaultPackWriter : IWorldFile
{
    public IEnumerable<BuiltFile> Write(WorldSource world, string folder) =>
        [
            PackWriter.Write(
                folder,
                "default_datapack",
                (
                    "PlayerData",
                    world.Players.Select(p => new
                    {
                        ID = p.DataId,
                        p.Forename,
                        Surname = DutchSurnames.AfterForename(p.Surname, p.Country.Id),
                        ImageURL = "",
                    })
                ),
                (
                    "ManagerData",
                    world.Managers.Select(m => new
                    {
                        ID = m.DataId,
                        m.Forename,
                        Surname = DutchSurnames.AfterForename(m.Surname, m.Country.Id),
                        ImageURL = "",
                    })
                ),
                (
                    "ClubData",
                    world.Clubs.Select(c => new
                    {
                        ID = c.DataId,
                        c.Name,
                        c.ShortName,
                        ImageURL = "",
                    })
                ),
                (
                    "InternationalData",
                    world.NationalTeams.Select(t => new
                    {
                        ID = t.Country.Code,
                        t.Country.Name,
                        ShortName = t.Country.Name,
                        ImageURL = "",
                    })
                )
            ),
        ];
}
