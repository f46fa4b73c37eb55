/*
 * Looks up OpenGL functions by name in the system's graphics library, keeps them as function
 * pointers and wraps them in small typed methods. Load has to run before the wrappers, with an
 * OpenGL context current, because the pointers are null until then. It goes through Find, which
 * stops with an error at the first missing function, and Look, which knows where each operating
 * system keeps them. Several wrappers act on whatever texture or framebuffer is bound, so the
 * caller must bind it first.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>The few OpenGL functions that Raylib does not expose. Load them once a window is open.</summary>
static unsafe class OpenGl
{
    /// <summary>
    /// The constants here have the values of the OpenGL standard and go to the driver as they are.
    /// </summary>
    public const int Byte = 0x1400, UnsignedByte = 0x1401, Float = 0x1406;
    public const int Rgba8 = 0x8058, Depth24 = 0x81A6;
    public const int MinFilter = 0x2801, MagFilter = 0x2800, WrapX = 0x2802, WrapY = 0x2803;
    public const int Nearest = 0x2600, Linear = 0x2601, ClampToEdge = 0x812F;
    public const int CompareMode = 0x884C, CompareFunction = 0x884D, CompareToReference = 0x884E, LessOrEqual = 0x0203, None = 0;
    public const int ColorPoint = 0x8CE0, DepthPoint = 0x8D00;

    const int Texture2D = 0x0DE1;
    const int VendorName = 0x1F00, RendererName = 0x1F01, VersionName = 0x1F02, UnpackRowLength = 0x0CF2;
    const int Renderbuffer = 0x8D41, Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9;
    const int ColorBit = 0x4000, DepthBit = 0x100;

    /// <summary>
    /// The parameter types must match the C signatures exactly: nothing checks them, and a wrong
    /// one corrupts the call. Calling a pointer that is still null crashes the process instead of
    /// throwing a useful exception.
    /// </summary>
    static delegate* unmanaged<int, int, int, void> texParameter;
    static delegate* unmanaged<int, uint*, void> generateRenderbuffers, deleteRenderbuffers;
    static delegate* unmanaged<int, uint, void> bindRenderbuffer, bindFramebuffer;
    static delegate* unmanaged<int, int, int, int, int, void> renderbufferStorage;
    static delegate* unmanaged<int, int, int, uint, void> attachRenderbuffer;
    static delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> blitFramebuffer;
    static delegate* unmanaged<int, int, void> pixelStore;
    static delegate* unmanaged<int, void> drawBuffer, readBuffer;
    static delegate* unmanaged<void> finish;
    static delegate* unmanaged<int, byte*> getText;

    /// <summary>Who draws, and the version of OpenGL; empty until a window is open.</summary>
    public static string Driver { get; private set; } = "";

    public static void Load()
    {
        texParameter = (delegate* unmanaged<int, int, int, void>)Find("glTexParameteri");
        generateRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
        deleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
        bindRenderbuffer = (delegate* unmanaged<int, uint, void>)Find("glBindRenderbuffer");
        bindFramebuffer = (delegate* unmanaged<int, uint, void>)Find("glBindFramebuffer");
        renderbufferStorage = (delegate* unmanaged<int, int, int, int, int, void>)Find("glRenderbufferStorageMultisample");
        attachRenderbuffer = (delegate* unmanaged<int, int, int, uint, void>)Find("glFramebufferRenderbuffer");
        blitFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)Find("glBlitFramebuffer");
        pixelStore = (delegate* unmanaged<int, int, void>)Find("glPixelStorei");
        drawBuffer = (delegate* unmanaged<int, void>)Find("glDrawBuffer");
        readBuffer = (delegate* unmanaged<int, void>)Find("glReadBuffer");
        finish = (delegate* unmanaged<void>)Find("glFinish");
        getText = (delegate* unmanaged<int, byte*>)Find("glGetString");
        // Has to come last, since GetText calls through the pointer that was loaded just above.
        // IsSoftware searches this text for the names of software renderers.
        Driver = $"{GetText(VendorName)}, {GetText(RendererName)}, OpenGL {GetText(VersionName)}";
    }

    /// <summary>Sets a parameter of the two-dimensional texture that is bound.</summary>
    public static void TexParameter(int parameter, int value) => texParameter(Texture2D, parameter, value);

    /// <summary>The pixels from one row to the next in what is uploaded; 0 for rows without a gap.</summary>
    public static void SetUploadRowLength(int pixels) => pixelStore(UnpackRowLength, pixels);

    /// <summary>Blocks until the GPU has finished all commands.</summary>
    public static void Finish() => finish();

    /// <summary>Whether OpenGL is a software renderer.</summary>
    public static bool IsSoftware() =>
        Driver.Contains("llvmpipe", StringComparison.Ordinal) || Driver.Contains("softpipe", StringComparison.Ordinal);

    /// <summary>
    /// Returns the id of a new renderbuffer, which the caller owns and must hand to
    /// DeleteRenderbuffer. With 0 samples, the storage is not multisampled.
    /// </summary>
    public static uint CreateRenderbuffer(int samples, int format, int width, int height)
    {
        uint id;
        generateRenderbuffers(1, &id);
        // Storage is given to the renderbuffer that is bound, so binding comes first. Afterwards
        // none is bound, whatever was bound before.
        bindRenderbuffer(Renderbuffer, id);
        renderbufferStorage(Renderbuffer, samples, format, width, height);
        bindRenderbuffer(Renderbuffer, 0);
        return id;
    }

    /// <summary>
    /// OpenGL expects an array of ids; the address of the parameter serves as an array of one.
    /// </summary>
    public static void DeleteRenderbuffer(uint id) => deleteRenderbuffers(1, &id);

    /// <summary>Attaches a renderbuffer to the bound framebuffer.</summary>
    public static void AttachRenderbuffer(int point, uint id) => attachRenderbuffer(Framebuffer, point, Renderbuffer, id);

    /// <summary>Tells that the bound framebuffer has depths alone: without that, OpenGL 3.3 may refuse to draw into it.</summary>
    public static void UseNoColors()
    {
        // OpenGL stores this choice in the framebuffer itself, so once for each framebuffer is
        // enough.
        drawBuffer(None);
        readBuffer(None);
    }

    /// <summary>Copies one framebuffer to another, resolving multisampling if the target has none.</summary>
    public static void Blit(uint from, uint to, int width, int height, bool withDepth = false)
    {
        // Both bindings are left in place: whoever draws next has to bind the framebuffer that it
        // wants.
        bindFramebuffer(ReadFramebuffer, from);
        bindFramebuffer(DrawFramebuffer, to);
        // Both rectangles have the same size, as resolving multisampled pixels requires. The
        // filter must be Nearest, because OpenGL refuses to copy depths with any other.
        blitFramebuffer(0, 0, width, height, 0, 0, width, height, withDepth ? ColorBit | DepthBit : ColorBit, Nearest);
    }

    /// <summary>
    /// The driver owns the text, so it is copied and not freed. A null pointer gives null, which
    /// shows as nothing in Driver.
    /// </summary>
    static string? GetText(int name) => Marshal.PtrToStringUTF8((nint)getText(name));

    /// <summary>
    /// Turns an address of 0 into an error that names the function, so a gap shows up in Load and
    /// not in the middle of a frame.
    /// </summary>
    static nint Find(string name) => Look(name) is var address and not 0
        ? address
        : throw new ObstacleException($"This graphics driver lacks {name}: OpenGL 3.3 is needed. Update the driver.");

    /// <summary>
    /// Gives the address of an OpenGL function, or 0 if the lookup finds none.
    /// </summary>
    static nint Look(string name)
    {
        // On macOS, the framework exports the functions themselves, so no detour through a lookup
        // function is needed.
        if (OperatingSystem.IsMacOS())
            return Export("/System/Library/Frameworks/OpenGL.framework/OpenGL", name);
        if (!OperatingSystem.IsWindows())
            return Ask(Export("libGL.so.1", "glXGetProcAddressARB"), name);
        // On Windows, wglGetProcAddress needs a current context and finds only functions newer
        // than OpenGL 1.1. Older ones, such as glFinish and glGetString, give 0 here and are
        // exported by the library itself.
        var address = Ask(Export("opengl32.dll", "wglGetProcAddress"), name);
        return address != 0 ? address : Export("opengl32.dll", name);
    }

    static nint Export(string library, string name) =>
        NativeLibrary.TryGetExport(NativeLibrary.Load(library), name, out var address) ? address : 0;

    static nint Ask(nint getProcAddress, string name)
    {
        // C expects a zero at the end of the name, which .NET strings don't bring along when
        // encoded. The array is pinned so that the garbage collector can't move it during the
        // call.
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
            return ((delegate* unmanaged<byte*, nint>)getProcAddress)(text);
    }
}
