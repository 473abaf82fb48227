namespace Kavora.Games.G003;

/// <summary>For scripts: a step at a pause that this machine does not need.</summary>
public partial class G003_SoundSystem
{
    /// <summary>Each sound follows a pause by itself, so nothing is left to do.</summary>
    public void SetAudioPause()
    {
    }
}
