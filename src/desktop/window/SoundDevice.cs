using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Streams the engine's mix to the audio device. Without a device, the game runs silently.</summary>
/// <remarks>A sound server that hangs or has gone may never answer, so the device is opened and closed in the background.</remarks>
sealed unsafe class SoundDevice : IDisposable
{
    const int Channels = 2, BitsPerSample = 32;

    /// <summary>A device that works is closed long before.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    /// <summary>Static, because the audio thread calls back through an unmanaged function pointer.</summary>
    static volatile AudioOutput? source;

    readonly Task opening;

    public SoundDevice(GameEngine engine) => opening = Task.Run(() => Open(engine));

    public void Dispose()
    {
        source = null;
        opening.ContinueWith(_ => Raylib.CloseAudioDevice(), TaskScheduler.Default).Wait(patience);
    }

    static void Open(GameEngine engine)
    {
        if (OperatingSystem.IsLinux())
            KeepAlsaQuiet();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return;
        engine.Sounds.PrepareEffects();
        source = engine.Audio;
        var stream = Raylib.LoadAudioStream(AudioClip.SampleRate, BitsPerSample, Channels);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>Without a sound card, ALSA would write a page of errors to the console.</summary>
    static void KeepAlsaQuiet()
    {
        if (!NativeLibrary.TryLoad("libasound.so.2", out var library)
            || !NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var export))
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
