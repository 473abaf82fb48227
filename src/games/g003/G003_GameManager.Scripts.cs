namespace Kavora.Games.G003;

/// <summary>For scripts: whether the drums have been counted, and how they ask for a pause.</summary>
public partial class G003_GameManager
{
    /// <summary>The level of pause that <see cref="bCheckRun"/> asks for.</summary>
    public GamePauseSystem.ActType actType = GamePauseSystem.ActType.LowLevel;

    /// <summary>Off from the moment when drums are offered until the bar has counted them.</summary>
    public bool bRapidCollected { get; set; }

    public bool bCheckRun() => GamePauseSystem.CheckActTypeCanRun(actType);

    public void SetPauseCheck() => soundSys.SetAudioPause();
}
