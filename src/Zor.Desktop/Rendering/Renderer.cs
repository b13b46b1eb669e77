using System.Numerics;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Draws scenes with one graphics context. When the context is lost, a new renderer loads everything again from the scene.</summary>
sealed class Renderer
{
    private static readonly string[] SoftwareCards = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Basic Render"];

    private readonly GL gl;
    private readonly Dictionary<Look, ShaderProgram> programs = [];
    private readonly ShaderProgram shadows, bodyShadows;
    private readonly ShadowMap shadowMap;
    private readonly Dictionary<SceneModel, LoadedModel> models = [];
    private readonly Dictionary<Surface, uint> surfaces = [];
    private Film? film;
    private IReadOnlyList<SceneModel>? shown;

    public Renderer(GL gl, bool isEmbedded)
    {
        this.gl = gl;
        Card = gl.GetStringS(StringName.Renderer) ?? "";
        string[] quality = IsSoftware ? [] : ["SOFT"];
        // Nothing throws shadows as far as the stands.
        programs[Look.Solid] = new(gl, isEmbedded, "scene.frag", quality);
        programs[Look.Cut] = new(gl, isEmbedded, "scene.frag", [.. quality, "CUT"]);
        programs[Look.Crowd] = new(gl, isEmbedded, "scene.frag", [.. quality, "CUT", "CROWD"]);
        programs[Look.Body] = new(gl, isEmbedded, "scene.frag", [.. quality, "SHADED", "BODY"]);
        programs[Look.Grass] = new(gl, isEmbedded, "scene.frag", [.. quality, "SHADED", "GRASS"]);
        programs[Look.Clear] = programs[Look.Solid];
        programs[Look.Halo] = new(gl, isEmbedded, "scene.frag", "HALO");
        shadows = new(gl, isEmbedded, "shadow.frag");
        bodyShadows = new(gl, isEmbedded, "shadow.frag", "BODY");
        shadowMap = new(gl, IsSoftware ? 1024u : 2048u);
    }

    /// <summary>What the graphics card calls itself.</summary>
    public string Card { get; }

    /// <summary>Whether the processor does the work of a graphics card; pictures must then be small.</summary>
    public bool IsSoftware => SoftwareCards.Any(card => Card.Contains(card, StringComparison.OrdinalIgnoreCase));

    public void Draw(Scene scene, uint target, int width, int height)
    {
        if (shown != scene.Models)
            KeepOnly(shown = scene.Models);
        if (film?.Fits((uint)width, (uint)height) != true)
        {
            film?.Delete();
            film = new(gl, (uint)width, (uint)height, IsSoftware ? 1u : 4u);
        }
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.Enable(EnableCap.CullFace);
        // The scene's z is turned round on its way to the card, and with it the order of all corners.
        gl.FrontFace(FrontFaceDirection.CW);
        gl.Disable(EnableCap.Blend);
        gl.Disable(EnableCap.ScissorTest);
        gl.DepthMask(true);
        DrawShadows(scene);
        gl.ClearColor(scene.Sky.X, scene.Sky.Y, scene.Sky.Z, 1);
        film.Begin();
        DrawModels(scene, width, height);
        film.CopyTo(target);
    }

    /// <summary>Gives everything back to the card.</summary>
    public void Delete()
    {
        KeepOnly([]);
        film?.Delete();
        shadowMap.Delete();
        foreach (var program in programs.Values.Append(shadows).Append(bodyShadows).Distinct())
            program.Delete();
    }

    private void DrawShadows(Scene scene)
    {
        shadowMap.Begin();
        if (!scene.HasShadows)
            return;
        var sun = scene.Sun.Matrix;
        foreach (var program in (ReadOnlySpan<ShaderProgram>)[shadows, bodyShadows])
        {
            program.Use();
            program.Set("camera", sun);
            foreach (var model in scene.Models)
            {
                if (!model.CastsShadow || (model.Look == Look.Body) != (program == bodyShadows) || !IsSeen(model, sun))
                    continue;
                program.Set("model", model.Place);
                program.Set("bones", model.Bones);
                Loaded(model).Draw();
            }
        }
    }

    private void DrawModels(Scene scene, int width, int height)
    {
        float aspect = (float)width / height;
        var camera = scene.Camera.Matrix(aspect);
        shadowMap.Bind(TextureUnit.Texture1);
        gl.ActiveTexture(TextureUnit.Texture0);
        // What shines through comes last, after everything that it could show.
        foreach (var look in Enum.GetValues<Look>())
        {
            bool used = false;
            var program = programs[look];
            foreach (var model in scene.Models)
            {
                if (model.Look != look || !IsSeen(model, camera))
                    continue;
                if (!used)
                {
                    used = true;
                    program.Use();
                    program.Set("camera", camera);
                    program.Set("sunlight", scene.Sun.Matrix);
                    program.Set("sun", Vector3.Normalize(scene.Sun.Towards));
                    program.Set("lens", scene.Camera.Metre(aspect));
                    program.Set("time", (float)(scene.Time % 1000));
                    program.Set("size", new Vector2(width, height));
                    program.Set("shadowStep", shadowMap.Step);
                    program.Set("picture", 0);
                    program.Set("shadows", 1);
                    SetBlending(look);
                }
                program.Set("model", model.Place);
                program.Set("bones", model.Bones);
                gl.BindTexture(TextureTarget.Texture2D, Loaded(model.Surface));
                Loaded(model).Draw();
            }
        }
        gl.DepthMask(true);
        gl.BindVertexArray(0);
    }

    private void SetBlending(Look look)
    {
        if (look < Look.Clear)
            return;
        gl.Enable(EnableCap.Blend);
        // Pictures hold their colours already weakened by what shines through.
        gl.BlendFunc(BlendingFactor.One, look == Look.Halo ? BlendingFactor.One : BlendingFactor.OneMinusSrcAlpha);
        gl.DepthMask(false);
    }

    // Whether the ball round it touches the room that the camera sees.
    private static bool IsSeen(SceneModel model, Matrix4x4 camera)
    {
        var middle = Vector3.Transform(model.Middle, model.Place);
        Vector4 x = new(camera.M11, camera.M21, camera.M31, camera.M41), y = new(camera.M12, camera.M22, camera.M32, camera.M42), w = new(camera.M14, camera.M24, camera.M34, camera.M44);
        return Ahead(w + x) && Ahead(w - x) && Ahead(w + y) && Ahead(w - y) && Ahead(w);

        bool Ahead(Vector4 plane) => Vector4.Dot(plane, new(middle, 1)) > -model.Reach * new Vector3(plane.X, plane.Y, plane.Z).Length();
    }

    private LoadedModel Loaded(SceneModel model)
    {
        if (!models.TryGetValue(model, out var entry))
            models[model] = entry = new(gl, model);
        return entry;
    }

    private uint Loaded(Surface surface)
    {
        if (surfaces.TryGetValue(surface, out uint texture))
            return texture;
        using var pixels = surface.Draw();
        // The small dialect knows no other order of colours.
        using var ordered = new SKBitmap(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (!pixels.CopyTo(ordered, SKColorType.Rgba8888))
            throw new InvalidOperationException("a picture could not be turned into a texture");
        surfaces[surface] = texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)ordered.Width, (uint)ordered.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, ordered.GetPixelSpan());
        gl.GenerateMipmap(TextureTarget.Texture2D);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        return texture;
    }

    // Gives back what the scene no longer shows.
    private void KeepOnly(IReadOnlyList<SceneModel> wanted)
    {
        foreach (var model in models.Keys.Except(wanted).ToList())
        {
            models[model].Delete();
            models.Remove(model);
        }
        foreach (var surface in surfaces.Keys.Except(wanted.Select(model => model.Surface)).ToList())
        {
            gl.DeleteTexture(surfaces[surface]);
            surfaces.Remove(surface);
        }
    }
}
