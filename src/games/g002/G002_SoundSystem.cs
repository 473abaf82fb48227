namespace Kavora.Games.G002;

public sealed class G002_SoundSystem(Node node) : MachineSounds<G002_SoundSystem.MusicG002, G002_SoundSystem.SoundG002>(node)
{
    public enum MusicG002
    {
        BGM_Quivanne_Feature = 0,
        BGM_Quivanne_Main = 1,
    }

    /// <summary>Where a sound has a number, it belongs to that reel; the first has none.</summary>
    public enum SoundG002
    {
        LSE_Quivanne_FeatureFinish = 0,
        LSE_Quivanne_WinningsHigh = 1,
        LSE_Quivanne_WinningsLow = 2,
        LSE_Quivanne_WinningsStop = 3,
        SE_Quivanne_BasinFull = 4,
        SE_Quivanne_Cutscene = 5,
        SE_Quivanne_FeatureCoinsA = 6,
        SE_Quivanne_FeatureCoinsB = 7,
        SE_Quivanne_SpillMoney = 8,
        SE_Quivanne_WildCollectB = 9,
        SE_Quivanne_ScatterStop = 10,
        SE_Quivanne_ScatterStop1 = 11,
        SE_Quivanne_ScatterStop2 = 12,
        SE_Quivanne_ScatterStop3 = 13,
        SE_Quivanne_ScatterStop4 = 14,
        SE_Quivanne_WildCollectA = 15,
        SE_Quivanne_WildCollectA1 = 16,
        SE_Quivanne_WildCollectA2 = 17,
        SE_Quivanne_WildCollectA3 = 18,
        SE_Quivanne_WildCollectA4 = 19,
    }

    protected override MachineCues MakeCues() =>
        new(Entry(MusicG002.BGM_Quivanne_Main), Entry(SoundG002.LSE_Quivanne_WinningsLow), Entry(SoundG002.LSE_Quivanne_WinningsStop)) { RiseTime = 0 };
}
