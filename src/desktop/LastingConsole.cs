using System.Text;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Prints as long as somebody can read it. A closed terminal, or a log on a full disk, must not end the game.</summary>
sealed class LastingConsole(TextWriter console) : TextWriter
{
    public override Encoding Encoding => console.Encoding;

    public static void Open()
    {
        Console.SetOut(new LastingConsole(Console.Out));
        Console.SetError(new LastingConsole(Console.Error));
    }

    public override void Write(char value) => Write([value], 0, 1);

    public override void Write(char[] buffer, int index, int count)
    {
        try
        {
            console.Write(buffer, index, count);
        }
        catch (IOException) { }
    }
}
