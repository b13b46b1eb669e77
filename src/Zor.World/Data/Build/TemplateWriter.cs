namespace Zor.World;

/// <summary>Writes the model season of each league.</summary>
public sealed class TemplateWriter : IWorldFile
{
    public IEnumerable<BuiltFile> Write(WorldSource world, string folder) =>
        world.Templates.Select(template =>
        {
            string name = $"{GenericFixtureTemplate.BaseFolder}{template.Key}.json";
            template.Value.Save(Path.Combine(folder, name));
            return new BuiltFile(name, template.Value.Fixtures.Count);
        });
}
