/*
 * Compiles a pair of shaders from embedded resources and sets their uniforms by name. Use has to
 * come before Set and SetTexture, since OpenGL writes uniforms into the program that is in use.
 * PlaceOf asks the driver for each name once and remembers the answer.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>A vertex and a fragment shader from the files in shaders/, with their uniforms.</summary>
sealed unsafe class ShaderProgram
{
    readonly uint id;
    readonly Dictionary<string, int> places = [];

    public ShaderProgram(string vertexShader, string pixelShader)
    {
        // Only the vertex shader gets view.glsl in front of it.
        fixed (byte* vertex = Encoding.ASCII.GetBytes(Read("view.glsl") + Read(vertexShader + ".vert") + '\0'))
        fixed (byte* pixel = Encoding.ASCII.GetBytes(Read(pixelShader + ".frag") + '\0'))
            id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)pixel);
        // Raylib may answer a failure with its own default shader instead of 0, so both count as
        // failures.
        if (id == 0 || id == Rlgl.GetShaderIdDefault())
            throw new ObstacleException("This graphics driver can't draw the lot: OpenGL 3.3 is needed. Update the driver.");
    }

    public ShaderProgram(string name) : this(name, name) { }

    public void Use() => Rlgl.EnableShader(id);

    /// <summary>Transposed: System.Numerics uses row vectors, GLSL column vectors.</summary>
    public void Set(string name, Matrix4x4 value) => Rlgl.SetUniformMatrix(PlaceOf(name), Matrix4x4.Transpose(value));

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Set(string name, Vector2 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec2, 1);

    public void Set(string name, float value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Float, 1);

    public void SetTexture(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        // The sampler uniform takes the number of the slot, not the id of the texture.
        Rlgl.SetUniform(PlaceOf(name), &slot, (int)ShaderUniformDataType.Int, 1);
    }

    int PlaceOf(string name)
    {
        if (places.TryGetValue(name, out var place))
            return place;
        // A name that the shader doesn't use gives -1, which is remembered too; OpenGL ignores
        // values set there.
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
            return places[name] = Rlgl.GetLocationUniform(id, (sbyte*)text);
    }

    static string Read(string file)
    {
        // Resources are found by their bare file name; for an unknown one the stream is null and
        // the reader throws.
        using var reader = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }
}
