using System.Globalization;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Saves a picture every so many frames while a tour goes on.</summary>
internal sealed class Film(Runner runner, string folder)
{
    /// <summary>A step that hangs must not fill the disk.</summary>
    private const int MostPictures = 200;

    private string? _name;
    private int _pictures;
    private int _first;
    private int _between;

    public void Begin(string name, float secondsBetween)
    {
        _name = name;
        _pictures = 0;
        _first = runner.FramesRun;
        _between = Math.Max(1, (int)MathF.Round(secondsBetween / World.Step));
    }

    public void End() => _name = null;

    /// <summary>Pictures carry the seconds since the film began.</summary>
    public void Look()
    {
        int frame = runner.FramesRun - _first;
        if (_name is not null && frame % _between == 0 && _pictures++ < MostPictures)
        {
            string seconds = (frame * World.Step).ToString("000.00", CultureInfo.InvariantCulture);
            runner.Shoot(Path.Combine(folder, $"{_name}-{seconds}.png"));
        }
    }
}
