using System.Numerics;
using Silk.NET.OpenGL;

namespace Zor.Desktop;

/// <summary>
/// A program of the graphics card. The same text serves desktop cards and the smaller dialect of embedded ones; only the heading differs.
/// </summary>
sealed class ShaderProgram
{
    private const string Desktop = "#version 330 core\n",
        Embedded = "#version 300 es\nprecision highp float;\nprecision highp int;\nprecision highp sampler2DShadow;\n";

    private readonly GL gl;
    private readonly uint id;
    private readonly Dictionary<string, int> places = [];

    /// <param name="words">The words that the text can test with #ifdef.</param>
    public ShaderProgram(GL gl, bool isEmbedded, string fragment, params string[] words)
    {
        this.gl = gl;
        string heading = (isEmbedded ? Embedded : Desktop) + string.Concat(words.Select(word => $"#define {word}\n"));
        id = gl.CreateProgram();
        uint[] parts = [Compile(ShaderType.VertexShader, heading, "scene.vert"), Compile(ShaderType.FragmentShader, heading, fragment)];
        foreach (uint part in parts)
            gl.AttachShader(id, part);
        gl.LinkProgram(id);
        foreach (uint part in parts)
            gl.DeleteShader(part);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"{fragment} does not link: {gl.GetProgramInfoLog(id)}");
    }

    public void Use() => gl.UseProgram(id);

    public void Set(string name, int value) => gl.Uniform1(Place(name), value);

    public void Set(string name, float value) => gl.Uniform1(Place(name), value);

    public void Set(string name, Vector2 value) => gl.Uniform2(Place(name), value.X, value.Y);

    public void Set(string name, Vector3 value) => gl.Uniform3(Place(name), value.X, value.Y, value.Z);

    public unsafe void Set(string name, Matrix4x4 value) => gl.UniformMatrix4(Place(name), 1, false, (float*)&value);

    public unsafe void Set(string name, ReadOnlySpan<Matrix4x4> values)
    {
        fixed (Matrix4x4* first = values)
            gl.UniformMatrix4(Place(name), (uint)values.Length, false, (float*)first);
    }

    public unsafe void Set(string name, ReadOnlySpan<Vector3> values)
    {
        fixed (Vector3* first = values)
            gl.Uniform3(Place(name), (uint)values.Length, (float*)first);
    }

    public void Delete() => gl.DeleteProgram(id);

    // The compiler drops names that it finds no use for. They have no place, and setting them does nothing.
    private int Place(string name)
    {
        if (!places.TryGetValue(name, out int place))
            places[name] = place = gl.GetUniformLocation(id, name);
        return place;
    }

    private uint Compile(ShaderType type, string heading, string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream(file) ?? throw new FileNotFoundException(file);
        using var reader = new StreamReader(stream);
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, heading + "#line 1\n" + reader.ReadToEnd());
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"{file} does not compile: {gl.GetShaderInfoLog(shader)}");
        return shader;
    }
}
