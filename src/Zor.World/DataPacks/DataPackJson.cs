using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>Reads and writes packs; key names in any case, numbers also as texts.</summary>
[JsonSourceGenerationOptions(PropertyNameCaseInsensitive = true, NumberHandling = JsonNumberHandling.AllowReadingFromString)]
[JsonSerializable(typeof(Rootobject))]
public sealed partial class DataPackJson : JsonSerializerContext;
