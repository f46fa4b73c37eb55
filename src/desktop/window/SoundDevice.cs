using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Plays on the loudspeakers what the game mixes. A machine without any plays on silently.</summary>
sealed unsafe class SoundDevice : IDisposable
{
    const int Channels = 2, BitsPerSample = 32;

    /// <summary>The device asks on a thread of its own, through a plain function that knows no objects.</summary>
    static volatile AudioOutput? source;

    readonly AudioStream stream;

    public SoundDevice(GameEngine engine)
    {
        if (OperatingSystem.IsLinux())
            KeepAlsaQuiet();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return;
        engine.Sounds.PrepareEffects();
        source = engine.Audio;
        stream = Raylib.LoadAudioStream(AudioClip.SampleRate, BitsPerSample, Channels);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    public void Dispose()
    {
        if (!Raylib.IsAudioDeviceReady())
            return;
        Raylib.StopAudioStream(stream);
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        source = null;
    }

    /// <summary>Without a sound card, the system's sound library would write a page of complaints to the console.</summary>
    static void KeepAlsaQuiet()
    {
        if (!NativeLibrary.TryLoad("libasound.so.2", out var library) || !NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var export))
            return;
        var setHandler = (delegate* unmanaged<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)export;
        _ = setHandler(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint frames)
    {
        var stereo = new Span<float>(samples, (int)frames * Channels);
        if (source is { } output)
            output.Read(stereo);
        else
            stereo.Clear();
    }
}
