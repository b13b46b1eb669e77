using System.Globalization;

namespace Zor.World;

/// <summary>Writes the data file: 21 sections of rows of fields, without names, which the packs supply.</summary>
public sealed partial class DataFileWriter : IWorldFile
{
    private const char SectionEnd = '\u0001',
        RowEnd = '\u0002',
        FieldEnd = '\u0003';

    public IEnumerable<BuiltFile> Write(WorldSource world, string folder)
    {
        List<string>[] sections =
        [
            Countries(world),
            NationalTeams(world),
            Leagues(world),
            Clubs(world),
            Stadiums(world),
            Players(world),
            CalledUp(world),
            RetiredInternationals(world),
            InternationalCups(),
            InternationalHonours(world),
            Squads(world),
            Rivalries(world),
            Managers(world),
            AttributeRanks(world),
            Competitions(world),
            Entrants(world),
            FinalStadiums(world),
            CupWinners(world),
            Cups(world),
            SuperCupEntrants(world),
            UnplayedLeagues(world),
        ];
        File.WriteAllText(Path.Combine(folder, "DataFile"), string.Join(SectionEnd, sections.Select(rows => string.Join(RowEnd, rows))));
        return [new("DataFile", sections.Sum(rows => rows.Count))];
    }

    private static string Row(params object[] fields) => string.Join(FieldEnd, fields.Select(Field));

    private static string Row(IEnumerable<int> fields) =>
        string.Join(FieldEnd, fields.Select(f => f.ToString(CultureInfo.InvariantCulture)));

    private static string Field(object field) =>
        field switch
        {
            double number => number.ToString("0.####", CultureInfo.InvariantCulture),
            DateTime date => ((long)(date - DateTime.UnixEpoch).TotalSeconds).ToString(CultureInfo.InvariantCulture),
            _ => Convert.ToString(field, CultureInfo.InvariantCulture)!,
        };

    private static string Honours(IEnumerable<Honour> honours) => Row(honours.SelectMany(h => new[] { h.Club.Id, h.Year }));
}
